/*
 * Shows two rows over the same list of colours. The component keeps no choice of its own: it turns
 * the chosen colours into positions, the state functions turn positions into marks, and a pressed
 * colour goes out through its row's callback. The marks move only when the caller passes new
 * colours.
 */
import {Box, Divider} from '../../atoms';
import {ColorRow} from './color-row';
import {getMaxTempColorState, getMinTempColorState} from './color-state';

export type ColorPickerProps = {
  caption1: string;
  caption2: string;
  colors: readonly string[];
  startColor?: string;
  endColor?: string;
  onChangeStartColor: (color: string) => void;
  onChangeEndColor: (color: string) => void;
};

/** Picks a start and an end colour, each in a row of its own. */
export const ColorPicker = ({
  caption1,
  caption2,
  colors,
  startColor = '',
  endColor = '',
  onChangeStartColor,
  onChangeEndColor,
}: ColorPickerProps) => {
  // `indexOf` gives -1 for a colour outside the list, which equals no position, so no circle is
  // marked as chosen for it.
  const start = colors.indexOf(startColor);
  const end = colors.indexOf(endColor);
  return (
    <Box>
      <ColorRow
        caption={caption1}
        colors={colors}
        stateOf={position => getMinTempColorState(start, end, position)}
        onPress={onChangeStartColor}
      />
      <Divider />
      <ColorRow
        caption={caption2}
        colors={colors}
        stateOf={position => getMaxTempColorState(end, position)}
        onPress={onChangeEndColor}
      />
    </Box>
  );
};
