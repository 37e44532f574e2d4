import {createContext, type ReactNode, useContext} from 'react';
import {View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import type {SharedValue} from 'react-native-reanimated';

/** True while a finger lies on content that takes the drags itself. */
export const HeldContext = createContext<SharedValue<boolean> | undefined>(undefined);

/** Keeps the modal still under a drag that starts on the children, so that they can scroll. */
export const ModalTouchableHack = ({children}: {children?: ReactNode}) => {
  const isHeld = useContext(HeldContext);
  const hold = (isDown: boolean) => {
    'worklet';
    if (isHeld) isHeld.value = isDown;
  };
  // Only watches the finger: no drag is ever long enough for it.
  const watch = Gesture.Pan()
    .minDistance(Number.MAX_SAFE_INTEGER)
    .onBegin(() => hold(true))
    .onFinalize(() => hold(false));
  return (
    <GestureDetector gesture={watch} touchAction="pan-y" userSelect="auto">
      <View>{children}</View>
    </GestureDetector>
  );
};
