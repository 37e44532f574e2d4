import {Box, Typography} from '../../atoms';
import {useTheme} from '../../theme';

type Props = {text: string; disabled?: boolean; left?: string; right?: string};

export const ScaleEnd = ({text, disabled, ...place}: Props) => {
  const colours = useTheme().palette.text;
  return (
    <Box position="absolute" bottom="8%" {...place}>
      <Typography variant="title2" color={disabled ? colours.disable : colours.primary}>
        {text}
      </Typography>
    </Box>
  );
};
