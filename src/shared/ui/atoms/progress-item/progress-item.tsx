import {useMemo} from 'react';
import Animated from 'react-native-reanimated';
import {useTheme} from '../../theme';
import {type BarPlace, barWave} from './bar-wave';

type ProgressItemProps = BarPlace & {
  width: number;
  height: number;
  /** Milliseconds in which the wave goes from the first bar to the last; then it comes back. */
  duration: number;
};

/** One bar of a row through which a wave runs. It costs the app's logic nothing, and no work at all out of sight. */
export const ProgressItem = ({width, height, duration, index, count, topScale}: ProgressItemProps) => {
  const {red} = useTheme().palette.colors;
  const wave = useMemo(
    () =>
      ({
        animationName: barWave({index, count, topScale}),
        animationDuration: duration,
        animationTimingFunction: 'linear',
        animationIterationCount: 'infinite',
        animationDirection: 'alternate',
      }) as const,
    [duration, index, count, topScale],
  );
  return <Animated.View style={[{width, height, borderRadius: 2, backgroundColor: red.main}, wave]} />;
};
