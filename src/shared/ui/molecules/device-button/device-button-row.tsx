import {Box, type BoxProps} from '../../atoms';
import {DeviceButton, type DeviceButtonProps} from './device-button';

type Props = {
  /** False leaves one out. */
  buttons: (DeviceButtonProps | false)[];
  sx?: BoxProps;
};

/** Large buttons beside each other, all of one width. */
export const DeviceButtonRow = ({buttons, sx}: Props) => (
  <Box flexDirection="row" {...sx} style={{gap: 8}}>
    {buttons
      .filter(button => button !== false)
      .map((button, place) => (
        // One button in each place, so that a second tap knows that the first has changed its meaning.
        // biome-ignore lint/suspicious/noArrayIndexKey: the place is what counts
        <DeviceButton key={place} size="large" {...button} style={[{flex: 1}, button.style]} />
      ))}
  </Box>
);
