import {useEffect} from 'react';
import {cancelAnimation, Easing, ReduceMotion, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

/** How long a snack takes to come, and to go when it is closed. */
const slide = {duration: 200, easing: Easing.inOut(Easing.quad)};

/** The progress of a snack: from 0, hidden, to 1, on show, then on to 2 while it stays. */
export function useLife(duration: number, onRelease: () => void) {
  const progress = useSharedValue(0);

  useEffect(() => {
    // The time to read does not shrink on a phone that shows no animations.
    const stay = {duration: Math.max(duration - 400, 0), reduceMotion: ReduceMotion.Never};
    progress.value = withTiming(1, slide, isShown => {
      if (!isShown) return;
      progress.value = withTiming(2, stay, isOver => {
        if (isOver) scheduleOnRN(onRelease);
      });
    });
    return () => cancelAnimation(progress);
  }, [duration, onRelease, progress]);

  const close = () => {
    // From 2 the way back would begin with a time in which nothing moves.
    progress.value = Math.min(progress.value, 1);
    progress.value = withTiming(0, slide, isHidden => {
      if (isHidden) scheduleOnRN(onRelease);
    });
  };
  return {progress, close};
}
