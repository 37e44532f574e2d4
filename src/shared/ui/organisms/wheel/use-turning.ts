import {useEffect, useState} from 'react';
import {Gesture} from 'react-native-gesture-handler';
import {cancelAnimation, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {drags} from '@/shared/platform/drags';
import {adjustable} from '../../adjustable';

export const rowHeight = 40;

/** The row in the middle of a wheel, with fractions while it turns, and what turns it: a finger, keys, a screen reader. */
export const useTurning = (length: number, index: number, onChange: (index: number) => void) => {
  const position = useSharedValue(index);
  const start = useSharedValue(index);
  const {releaseSpeed} = drags;
  const [turns, setTurns] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: after each turn the owner's index counts again
  useEffect(() => {
    position.value = withTiming(index, {duration: 200});
  }, [index, turns]);

  const within = (row: number) => {
    'worklet';
    return Math.min(Math.max(row, 0), length - 1);
  };
  const rest = (row: number) => {
    if (row !== index) onChange(row);
    setTurns(count => count + 1);
  };
  const gesture = Gesture.Pan()
    // Starts before a page around the wheel takes the drag for itself.
    .minDistance(1)
    .onBegin(() => {
      cancelAnimation(position);
      start.value = position.value;
    })
    .onUpdate(({translationY}) => {
      position.value = within(start.value - translationY / rowHeight);
    })
    .onFinalize(({velocityY}) => {
      const row = Math.round(within(position.value - (releaseSpeed(velocityY) * 0.15) / rowHeight));
      position.value = withTiming(row, {duration: 200}, isDone => {
        if (isDone) scheduleOnRN(rest, row);
      });
    });
  return {position, gesture, handlers: adjustable(direction => rest(within(index + direction)))};
};
