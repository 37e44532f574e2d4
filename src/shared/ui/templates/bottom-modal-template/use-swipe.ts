import {Gesture, type GestureStateManager, type GestureTouchEvent} from 'react-native-gesture-handler';
import {type SharedValue, useSharedValue, withDelay, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {drags} from '@/shared/platform/drags';

type Swipe = {translationY: number; velocityY: number};

export type SwipeListeners = {
  /** Gets the share of the panel that is still in view, from 1 to 0. */
  onSwipeMove?: (shownShare: number, swipe: Swipe) => void;
  onSwipeComplete?: (shownShare: number, swipe: Swipe) => void;
  onSwipeCancel?: (swipe: Swipe) => void;
};

/** A panel of this height under a downward drag: how far it has moved, and whether its content holds the finger. */
export const useSwipe = (isEnabled: boolean, height: SharedValue<number>, listeners: SwipeListeners) => {
  const {onSwipeMove, onSwipeComplete, onSwipeCancel} = listeners;
  const offset = useSharedValue(0);
  const isHeld = useSharedValue(false);
  const {releaseSpeed} = drags;
  const leaveToContent = (_event: GestureTouchEvent, manager: GestureStateManager) => {
    'worklet';
    if (isHeld.value) manager.fail();
  };
  const gesture = Gesture.Pan()
    .enabled(isEnabled)
    .activeOffsetY(10)
    .onTouchesDown(leaveToContent)
    .onTouchesMove(leaveToContent)
    .onUpdate(({translationY, velocityY}) => {
      const moved = Math.max(0, translationY);
      if (onSwipeMove) scheduleOnRN(onSwipeMove, 1 - moved / height.value, {translationY, velocityY});
      offset.value = moved;
    })
    .onEnd(({translationY, velocityY}, isReleased) => {
      const swipe = {translationY, velocityY: releaseSpeed(velocityY)};
      if (isReleased && isThrownOut(swipe, height.value)) {
        if (onSwipeComplete) scheduleOnRN(onSwipeComplete, 1 - translationY / height.value, swipe);
        // A modal that its owner keeps open comes back.
        offset.value = withDelay(300, withTiming(0, {duration: 150}));
      } else {
        if (onSwipeCancel) scheduleOnRN(onSwipeCancel, swipe);
        offset.value = withTiming(0, {duration: 150});
      }
    });
  return {offset, isHeld, gesture};
};

/** Whether the panel, let go like this, would pass a third of its height within the next tenth of a second. */
function isThrownOut({translationY, velocityY}: Swipe, height: number) {
  'worklet';
  return translationY + velocityY * 0.1 > height / 3;
}
