import {View} from 'react-native';
import {type Palette, useTheme} from '../../theme';

type StillItemProps = {width: number; height: number; backgroundColorType?: number};

/** A bar at rest: empty for type 1, filled for any other. */
export const ProgressItemWithoutAnimation = ({backgroundColorType = 1, ...bar}: StillItemProps) => (
  <StillItem {...bar} colour={backgroundColorType === 1 ? empty : red} />
);

/** A bar at rest in the colour of an air quality: 1 bad, 2 fair, 3 good, any other none. */
export const ProgressItemAirCleanerWithoutAnimation = ({backgroundColorType = 0, ...bar}: StillItemProps) => (
  <StillItem {...bar} colour={airColours[backgroundColorType] ?? empty} />
);

type Colour = (palette: Palette) => string;

const empty: Colour = ({background}) => background.secondary;
const red: Colour = ({colors}) => colors.red.main;
const airColours: Record<number, Colour> = {1: red, 2: () => '#f39200', 3: ({colors}) => colors.green.main};

const StillItem = ({width, height, colour}: {width: number; height: number; colour: Colour}) => (
  <View style={{width, height, borderRadius: 2, backgroundColor: colour(useTheme().palette)}} />
);
