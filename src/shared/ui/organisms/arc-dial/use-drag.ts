import {Gesture} from 'react-native-gesture-handler';
import {type SharedValue, useSharedValue} from 'react-native-reanimated';
import {angleUnder, beforeTurn, containedInSquare, pointAt, USED_SECTOR} from '../gauge';
import type {DialLook} from './look';
import {limitOf, type Range} from './range';

type Options = {
  look: DialLook;
  range: Range;
  angle: SharedValue<number>;
  isEnabled: boolean;
  /** Whether a finger draws the angle along. */
  isHeld: SharedValue<boolean>;
  onRelease: () => void;
  /** Something has taken the finger away: another finger, or the system. */
  onBreak: () => void;
};

/**
 * Lets the angle follow a finger that took hold of it, as far as values can be picked. A touch anywhere else is the
 * page's: who scrolls it past a dial changes nothing.
 */
export function useDrag({look, range, angle, isEnabled, isHeld, onRelease, onBreak}: Options) {
  /** The highest angle to which the drag may go. */
  const end = useSharedValue(0);
  const isAtCursor = (touch: {x: number; y: number}) => {
    'worklet';
    return containedInSquare(beforeTurn(touch, look), pointAt(angle.value, look), look.grab);
  };
  return (
    Gesture.Pan()
      .enabled(isEnabled)
      // The least movement will do, but there has to be one: a tap picks nothing.
      .minDistance(0.1)
      .maxPointers(1)
      .onTouchesDown(({allTouches: [touch]}, drag) => {
        if (!touch || !isAtCursor(touch)) drag.fail();
      })
      .onBegin(() => {
        const limit = limitOf(range);
        end.value = angle.value > limit ? USED_SECTOR : limit;
      })
      .onStart(() => {
        isHeld.value = true;
      })
      .onUpdate(touch => {
        const next = angleUnder(beforeTurn(touch, look), look);
        if (next <= end.value) angle.value = next;
      })
      .onEnd((_, isDone) => {
        isHeld.value = false;
        if (isDone) onRelease();
        else onBreak();
      })
  );
}
