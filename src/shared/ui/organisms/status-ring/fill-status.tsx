import {useEffect} from 'react';
import {useSharedValue, withTiming} from 'react-native-reanimated';
import {useTheme} from '../../theme';
import {AnimatedArc} from '../gauge';
import {ring, STROKE_COOKING_STATUS} from './ring';
import {RingTrack} from './ring-track';

/** An arc's two ends must not meet, or there is no arc. */
const almostWhole = 2 * Math.PI - 5e-6;

/** A ring that fills clockwise from the top when it is first shown. */
export const FillStatus = () => {
  const span = useSharedValue(0);
  useEffect(() => {
    span.value = withTiming(almostWhole, {duration: 1500});
  }, [span]);
  return (
    <RingTrack>
      <AnimatedArc
        frame={ring}
        span={span}
        from={Math.PI / 2}
        strokeWidth={STROKE_COOKING_STATUS}
        color={useTheme().palette.content.accent}
      />
    </RingTrack>
  );
};
