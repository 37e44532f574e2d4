import {StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Swipeable, {
  type SwipeableMethods,
  type SwipeableProps,
} from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, {useAnimatedStyle, useSharedValue} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {drags} from '@/shared/platform/drags';

export type SwipableRowMethods = SwipeableMethods;
type SwipableRowProps = SwipeableProps & {
  /** The finger has let go of the row, and was not taken away. */
  onEnded?: () => void;
};

/** A row that the finger drags sideways to uncover actions beside it. They also show while the keyboard is at them. */
export const SwipableRow = ({onEnded, renderRightActions, children, ...props}: SwipableRowProps) => {
  // The row itself doesn't tell how a drag has ended: the system may have taken the finger away.
  const drag = Gesture.Pan()
    .hitSlop(props.hitSlop)
    .activeOffsetX([-START, START])
    .onEnd((_, isReleased) => {
      if (isReleased && onEnded) scheduleOnRN(onEnded);
    });
  // A tap on an open row closes it, and is not for its content. A browser's click comes when the row closes already.
  const isOpen = useSharedValue(false);
  const touchable = useAnimatedStyle(() => ({pointerEvents: isOpen.value ? 'none' : 'auto'}));
  type Listener = SwipeableProps['onSwipeableWillOpen'];
  const turning =
    (isNowOpen: boolean, listener: Listener): Listener =>
    direction => {
      isOpen.value = isNowOpen;
      listener?.(direction);
    };
  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View ref={drags.keepFromPage}>
        <Swipeable
          dragOffsetFromLeftEdge={START}
          dragOffsetFromRightEdge={START}
          {...props}
          simultaneousWithExternalGesture={drag}
          onSwipeableWillOpen={turning(true, props.onSwipeableWillOpen)}
          onSwipeableClose={turning(false, props.onSwipeableClose)}
          renderRightActions={(progress, uncovered, row) => (
            <View style={styles.actions} onFocus={row.openRight} onBlur={row.close}>
              {renderRightActions?.(progress, uncovered, row)}
            </View>
          )}
        >
          <Animated.View style={touchable}>{children}</Animated.View>
        </Swipeable>
      </View>
    </GestureDetector>
  );
};

/** How far a finger has to move sideways to draw the row: one that scrolls aslant doesn't mean it. */
const START = 20;

const styles = StyleSheet.create({actions: {flexDirection: 'row'}});
