import {useRef} from 'react';
import Swipeable, {
  type SwipeableMethods,
  type SwipeableProps,
} from 'react-native-gesture-handler/ReanimatedSwipeable';

export type SwipableRowMethods = SwipeableMethods;
type SwipableRowProps = SwipeableProps & {
  /** The finger has let go of the row. */
  onEnded?: () => void;
};

/** A row that the finger drags sideways to uncover actions beside it. */
export const SwipableRow = ({onEnded, ...props}: SwipableRowProps) => {
  // The row itself tells only that it opens or closes, which it also does without a finger.
  const isDragged = useRef(false);
  type Listener = SwipeableProps['onSwipeableWillOpen'];
  const starting =
    (listener: Listener): Listener =>
    direction => {
      isDragged.current = true;
      listener?.(direction);
    };
  const ending =
    (listener: Listener): Listener =>
    direction => {
      listener?.(direction);
      if (isDragged.current) onEnded?.();
      isDragged.current = false;
    };
  return (
    <Swipeable
      {...props}
      onSwipeableOpenStartDrag={starting(props.onSwipeableOpenStartDrag)}
      onSwipeableCloseStartDrag={starting(props.onSwipeableCloseStartDrag)}
      onSwipeableWillOpen={ending(props.onSwipeableWillOpen)}
      onSwipeableWillClose={ending(props.onSwipeableWillClose)}
    />
  );
};
