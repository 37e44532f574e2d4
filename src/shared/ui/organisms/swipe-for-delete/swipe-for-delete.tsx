import {type ReactNode, useRef, useState} from 'react';
import Animated, {useAnimatedStyle, useSharedValue, withSpring} from 'react-native-reanimated';
import {useHandler} from '@/shared/lib/handlers';
import {SwipableRow, type SwipableRowMethods} from '../../atoms/swipable-row';
import {DeleteButton} from './delete-button';

type SwipeForDeleteProps = {title: string; onDelete: () => void; children?: ReactNode};

// A lighter spring than the default one.
const jump = {mass: 1, stiffness: 342, damping: 27.5};

/** How far an open row has to be drawn, in widths of its action, for letting go to delete it. */
const overshootThreshold = 1.3;

/** A row that a swipe to the left opens for deletion, and a second, longer one deletes. */
export const SwipeForDelete = ({title, onDelete, children}: SwipeForDeleteProps) => {
  const row = useRef<SwipableRowMethods>(null);
  const isOpen = useRef(false);
  const isOvershot = useRef(false);
  const [width, setWidth] = useState(0);
  const shift = useSharedValue(0);
  const shifted = useAnimatedStyle(() => ({transform: [{translateX: shift.value}]}));

  const overshoot = (isPast: boolean) => {
    isOvershot.current = isPast;
    shift.value = withSpring(isPast && isOpen.current ? -width / 2 : 0, jump);
  };
  const remove = useHandler(() => {
    row.current?.close();
    onDelete();
  });
  return (
    <SwipableRow
      ref={row}
      title={title}
      onDelete={remove}
      friction={2}
      overshootFriction={2}
      hitSlop={{left: -60}}
      onSwipeableOpen={() => {
        isOpen.current = true;
      }}
      onSwipeableWillClose={() => {
        isOpen.current = false;
      }}
      onEnded={() => {
        if (isOpen.current && isOvershot.current) remove();
      }}
      renderRightActions={(progress, dragX) => (
        <DeleteButton
          width={width}
          progress={progress}
          dragX={dragX}
          overshootTransition={shift}
          overshootThreshold={overshootThreshold}
          onPress={remove}
          onOvershootSwipe={overshoot}
        />
      )}
    >
      <Animated.View style={shifted} onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}>
        {children}
      </Animated.View>
    </SwipableRow>
  );
};
