import {Box, Icon, Typography} from '../../atoms';
import {Button} from '../../molecules';
import {useTheme} from '../../theme';

type Props = {
  onRetry: () => void;
  /** The space at the sides, where the page leaves none. */
  px?: number;
  /** What may help. */
  hint?: string;
};

/** Stands where something was to be shown that could not be had. */
export const NotLoaded = ({
  onRetry,
  px,
  hint = 'Проверьте доступ к сети интернет и повторите попытку',
}: Props) => {
  const {disable} = useTheme().palette.text;
  return (
    <Box flexGrow={1} alignItems="center" justifyContent="center" px={px} py={16} style={{gap: 16}}>
      <Icon name="IconNetworkMarkOn" />
      <Typography variant="h1" textAlign="center" color={disable}>
        {'Не удалось\nзагрузить данные'}
      </Typography>
      <Typography variant="text2" textAlign="center" color={disable}>
        {hint}
      </Typography>
      <Button size="large" style={{alignSelf: 'stretch'}} onPress={onRetry}>
        Повторить
      </Button>
    </Box>
  );
};
