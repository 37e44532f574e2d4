import {useWindowDimensions} from 'react-native';
import {useHasSettled} from '@/shared/lib/use-has-settled';
import {Box, type BoxProps, Shield, useWordRoom} from '../../atoms';
import {DeviceButton, type DeviceButtonProps, EDGES, PADDING} from './device-button';

type Props = {
  /** False leaves one out. */
  buttons: (DeviceButtonProps | false)[];
  sx?: BoxProps;
};

/** Large buttons beside each other, all of one width; under one another where the letters are too large for that. */
export const DeviceButtonRow = ({buttons, sx}: Props) => {
  const roomOf = useWordRoom();
  const {width} = useWindowDimensions();
  const shown = buttons.filter(button => button !== false);
  const hasSettled = useHasSettled(shown.length); // one more, or less, moves the others
  return (
    <Box flexDirection="row" flexWrap="wrap" {...sx} style={{gap: 8}}>
      {shown.map((button, place) => (
        <DeviceButton
          // One button in each place, so that a second tap knows that the first has changed its meaning.
          // biome-ignore lint/suspicious/noArrayIndexKey: the place is what counts
          key={place}
          size="large"
          {...button}
          style={[
            {flex: 1, minWidth: Math.min(width - EDGES, roomOf(button.title, 'title2') + 2 * PADDING)},
            button.style,
          ]}
        />
      ))}
      {!hasSettled && <Shield />}
    </Box>
  );
};
