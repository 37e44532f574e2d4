/*
 * Tells that the chart couldn't be loaded and offers a button that calls onRetry. It keeps no
 * state: the parent decides when it appears and goes. Its zero offsets stretch it to the parent's
 * edges, so it has to be rendered directly inside the card that it covers.
 */
import {Box, Typography} from '@/shared/ui/atoms';
import {IconNetworkMarkOn} from '@/shared/ui/icons';
import {Button} from '@/shared/ui/molecules';
import {useTheme} from '@/shared/ui/theme';

/** Covers the chart's card. */
export const ChartSlideFailed = ({onRetry}: {onRetry: () => void}) => {
  const {background, text} = useTheme().palette;
  return (
    <Box
      position="absolute"
      top={0}
      bottom={0}
      left={0}
      right={0}
      p={12}
      backgroundColor={background.primary}
    >
      <Box flex={1} p={40} alignItems="center" justifyContent="center">
        <IconNetworkMarkOn />
      </Box>
      <Typography variant="h1">{'Не удалось\nзагрузить график'}</Typography>
      <Typography variant="text2" color={text.secondary} mb={12}>
        Проверьте доступ к сети интернет и повторите попытку
      </Typography>
      <Button color="secondary" onPress={onRetry}>
        Обновить
      </Button>
    </Box>
  );
};
