import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import {useTheme} from '../../theme';
import {type BarPlace, barScale} from './bar-scale';

export type ProgressItemProps = BarPlace & {
  width: number;
  height: number;
  /** Runs from 0 to 1 as the wave goes from the first bar to the last. */
  progress: SharedValue<number>;
};

/** One bar of a row through which a wave runs. */
export const ProgressItem = ({width, height, progress, index, count, topScale}: ProgressItemProps) => {
  const {red} = useTheme().palette.colors;
  const wave = useAnimatedStyle(() => ({
    transform: [{scaleY: barScale(progress.value, {index, count, topScale})}],
  }));
  return <Animated.View style={[{width, height, borderRadius: 2, backgroundColor: red.main}, wave]} />;
};
