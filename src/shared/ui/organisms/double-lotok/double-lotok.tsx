/*
 * Shows up to two chips side by side, one for each tray, and reports which one is pressed. It
 * keeps no choice of its own: the parent passes `isActiveFirstLotok` back in after onPressLotok,
 * and exactly one of the two sides counts as active. A chip depends on its key being in `dpMap`,
 * whatever the value, so an empty map leaves the bar without chips.
 */
import {useWindowDimensions} from 'react-native';
import {Box, SteadyLetters, TouchableOpacity, Typography} from '../../atoms';
import {useTheme} from '../../theme';

export type DoubleLotokProps = {
  /** The feeder's data points: a chip shows for each of `manual_feed` and `manual_feed2` among them. */
  dpMap?: object;
  isActiveFirstLotok: boolean;
  /**
   * Portions shown in the circle of the first chip; without them the circle stays empty.
   */
  manualFeed?: number | string;
  manualFeed2?: number | string;
  /** Called with true for the first tray. */
  onPressLotok: (isFirst: boolean) => void;
};

/** Chooses one of a feeder's two trays and shows the portions of each. */
export const DoubleLotok = ({
  dpMap = {},
  isActiveFirstLotok,
  manualFeed,
  manualFeed2,
  onPressLotok,
}: DoubleLotokProps) => {
  // Scales widths to the window: 1 at a width of 375, where the bar is 335 wide, and 2 at 750,
  // where it is 670. Heights, radii and circles keep their size. The hook renders again when the
  // window changes, so the bar follows a rotation.
  const unit = useWindowDimensions().width / 375;
  return (
    <SteadyLetters>
      <Box
        role="radiogroup"
        flexDirection="row"
        alignItems="center"
        justifyContent="center"
        alignSelf="center"
        width={335 * unit}
        height={48}
        px={4 * unit}
        borderRadius={8}
        backgroundColor={useTheme().palette.background.additional}
      >
        {'manual_feed' in dpMap && (
          <Chip
            label="1 лоток "
            count={manualFeed}
            width={191 * unit}
            isActive={isActiveFirstLotok}
            onPress={() => onPressLotok(true)}
          />
        )}
        {'manual_feed2' in dpMap && (
          <Chip
            label="2 лоток "
            count={manualFeed2}
            width={144 * unit - 4}
            isActive={!isActiveFirstLotok}
            onPress={() => onPressLotok(false)}
          />
        )}
      </Box>
    </SteadyLetters>
  );
};

type ChipProps = {
  label: string;
  count?: number | string;
  /**
   * In pixels, already scaled by the caller.
   */
  width: number;
  isActive: boolean;
  onPress: () => void;
};

/**
 * Draws one tray as a radio button. It calls onPress on every press, also when it is already
 * active.
 */
const Chip = ({label, count, width, isActive, onPress}: ChipProps) => {
  const {name, palette} = useTheme();
  const {background, colors, text} = palette;
  const isDark = name === 'dark';
  // One ink serves the label, the count and, in most cases, the circle's border, so an inactive
  // chip is dimmed as a whole.
  const ink = isActive ? text.primary : text.disable;
  // Matters only for an active chip; an inactive one takes the bar's own background and blends
  // into it.
  const chosen = isDark ? colors.red.main : background.primary;
  // The light theme marks the active chip by a red circle on a primary background. In the dark
  // theme the chip itself is red, so a red circle would vanish and the border takes the ink
  // instead.
  const border = isActive && !isDark ? colors.red.main : ink;
  return (
    <TouchableOpacity
      role="radio"
      aria-checked={isActive}
      onPress={onPress}
      style={{
        width,
        height: 44,
        borderRadius: 8,
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: isActive ? chosen : background.additional,
      }}
    >
      <Typography variant="subtext" color={ink}>
        {label}
      </Typography>
      <Box
        width={24}
        height={24}
        borderRadius={12}
        alignItems="center"
        justifyContent="center"
        style={{borderWidth: 1, borderColor: border}}
      >
        <Typography variant="subtext" color={ink}>
          {count}
        </Typography>
      </Box>
    </TouchableOpacity>
  );
};
