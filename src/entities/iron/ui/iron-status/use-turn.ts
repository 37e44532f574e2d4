import {useEffect, useRef, useState} from 'react';
import {useAnimatedStyle, useSharedValue, withSequence, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

const ANIMATION_DURATION = 200;
const half = {duration: ANIMATION_DURATION / 2};

/** The direction to draw. A new one takes the old one's place while the picture is faded out, if it is seen at all. */
export const useTurn = <Direction>(direction: Direction, isSeen: boolean) => {
  const [shown, show] = useState(direction);
  const latest = useRef(direction);
  const opacity = useSharedValue(1);
  const fade = useAnimatedStyle(() => ({opacity: opacity.value}));

  useEffect(() => {
    if (latest.current === direction) return;
    latest.current = direction;
    if (!isSeen) {
      opacity.value = 1;
      show(direction);
      return;
    }
    const fadeOut = withTiming(0, half, isDone => {
      if (isDone) scheduleOnRN(show, direction);
    });
    opacity.value = withSequence(fadeOut, withTiming(1, half));
  }, [direction, isSeen, opacity]);

  return {shown, fade};
};
