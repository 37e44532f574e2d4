import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import Swipeable, {
  type SwipeableMethods,
  type SwipeableProps,
} from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, {useAnimatedStyle, useSharedValue} from 'react-native-reanimated';

export type SwipableRowMethods = SwipeableMethods;
type SwipableRowProps = SwipeableProps & {
  /** The finger has let go of the row. */
  onEnded?: () => void;
};

/** A row that the finger drags sideways to uncover actions beside it. They also show while the keyboard is at them. */
export const SwipableRow = ({onEnded, renderRightActions, children, ...props}: SwipableRowProps) => {
  // The row itself tells only that it opens or closes, which it also does without a finger.
  const isDragged = useRef(false);
  // A tap on an open row closes it, and is not for its content. A browser's click comes when the row closes already.
  const isOpen = useSharedValue(false);
  const touchable = useAnimatedStyle(() => ({pointerEvents: isOpen.value ? 'none' : 'auto'}));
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
  const turning =
    (isNowOpen: boolean, listener: Listener): Listener =>
    direction => {
      isOpen.value = isNowOpen;
      listener?.(direction);
    };
  return (
    <Swipeable
      {...props}
      onSwipeableOpenStartDrag={starting(props.onSwipeableOpenStartDrag)}
      onSwipeableCloseStartDrag={starting(props.onSwipeableCloseStartDrag)}
      onSwipeableWillOpen={turning(true, ending(props.onSwipeableWillOpen))}
      onSwipeableWillClose={ending(props.onSwipeableWillClose)}
      onSwipeableClose={turning(false, props.onSwipeableClose)}
      renderRightActions={(progress, drag, row) => (
        <View style={styles.actions} onFocus={row.openRight} onBlur={row.close}>
          {renderRightActions?.(progress, drag, row)}
        </View>
      )}
    >
      <Animated.View style={touchable}>{children}</Animated.View>
    </Swipeable>
  );
};

const styles = StyleSheet.create({actions: {flexDirection: 'row'}});
