/*
 * Lays the temperature over the heater icon and a round °C mark near the icon's lower edge.
 */
import {Box, Typography} from '../../atoms';
import {IconHeater} from '../../icons';
import {useTheme} from '../../theme';

/** A badge with the temperature of what is being heated. */
export const Heater = ({temperature}: {temperature?: number}) => {
  // The mark is centred by its numbers: 23 + 18 + 23 makes the width of 64, and the radius of 9 is
  // half its side. Change them together.
  const {status, icon} = useTheme().palette;
  return (
    <Box width={64} height={64}>
      <IconHeater />
      <Box position="absolute" top={12} left={0} right={0}>
        <Typography variant="text1" textAlign="center">
          {temperature}°
        </Typography>
      </Box>
      <Box
        position="absolute"
        bottom={5}
        left={23}
        width={18}
        height={18}
        borderRadius={9}
        alignItems="center"
        justifyContent="center"
        backgroundColor={status.error}
      >
        <Typography variant="caption2" color={icon.onColor}>
          °C
        </Typography>
      </Box>
    </Box>
  );
};
