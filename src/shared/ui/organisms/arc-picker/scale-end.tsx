import {Box, Typography} from '../../atoms';
import {useTheme} from '../../theme';

type Props = {
  text: string;
  disabled?: boolean;
  /** Where it begins, beside plus or minus. It grows away from them. */
  place: {left: `${number}%`} | {right: `${number}%`};
};

export const ScaleEnd = ({text, disabled, place}: Props) => {
  const colours = useTheme().palette.text;
  return (
    <Box position="absolute" bottom="8%" style={{...place, pointerEvents: 'none'}}>
      <Typography variant="title2" color={disabled ? colours.disable : colours.primary}>
        {text}
      </Typography>
    </Box>
  );
};
