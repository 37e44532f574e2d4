/*
 * Spins the whole track, arc included, by one shared angle that runs from 0 to 360 degrees in 2.5
 * seconds without end. Disabling it removes the arc and stops the angle where it is, which does
 * not show on a plain ring.
 */
import {useEffect} from 'react';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import {Arc} from '../../atoms';
import {useTheme} from '../../theme';
import {ring, STROKE_COOKING_STATUS} from './ring';
import {RingTrack} from './ring-track';

/** A ring on which an arc goes round; disabled, the ring alone. */
export const StatusLoader = ({disabled = false}: {disabled?: boolean}) => {
  const {content} = useTheme().palette;
  const turn = useSharedValue(0);
  useEffect(() => {
    if (disabled) return;
    // A repeat starts over from the value it began with: left at 200, each round would run from
    // 200 to 360 and jump back.
    turn.value = 0;
    turn.value = withRepeat(withTiming(360, {duration: 2500, easing: Easing.linear}), -1);
    return () => cancelAnimation(turn);
  }, [disabled, turn]);
  const turned = useAnimatedStyle(() => ({transform: [{rotate: `${turn.value}deg`}]}));
  return (
    <Animated.View style={turned}>
      <RingTrack>
        {!disabled && (
          <Arc
            center={ring.center}
            R={ring.radius}
            start={Math.PI / 4}
            end={Math.PI / 2}
            strokeWidth={STROKE_COOKING_STATUS}
            color={content.accent}
          />
        )}
      </RingTrack>
    </Animated.View>
  );
};
