import {Platform, StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Swipeable, {
  type SwipeableMethods,
  type SwipeableProps,
} from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, {useAnimatedStyle, useSharedValue} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {drags} from '@/shared/platform/drags';
import {RowDeletion} from '../touchable-opacity/row-deletion';

export type SwipableRowMethods = SwipeableMethods;
type SwipableRowProps = SwipeableProps & {
  /** Tells a screen reader whose actions these are. */
  title?: string;
  /** If one of them deletes the row. What lies under a closed row is hidden from a phone's screen reader. */
  onDelete?: () => void;
  /** The finger has let go of the row, and was not taken away. */
  onEnded?: () => void;
};

/** A row that the finger drags sideways to uncover actions beside it. They also show while the keyboard is at them. */
export const SwipableRow = ({
  title,
  onDelete,
  onEnded,
  renderRightActions,
  children,
  ...props
}: SwipableRowProps) => {
  // The row itself doesn't tell how a drag has ended: the system may have taken the finger away.
  const drag = Gesture.Pan()
    .hitSlop(props.hitSlop)
    .activeOffsetX([-drags.rowStart, drags.rowStart])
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
      <View ref={drags.keepFromPage} {...groupNamed(title)}>
        <Swipeable
          dragOffsetFromLeftEdge={drags.rowStart}
          dragOffsetFromRightEdge={drags.rowStart}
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
          <Animated.View style={touchable}>
            <RowDeletion value={onDelete}>{children}</RowDeletion>
          </Animated.View>
        </Swipeable>
      </View>
    </GestureDetector>
  );
};

// A phone's screen reader would stop at the group, too.
const groupNamed = (title?: string) => Platform.select({web: {role: 'group', 'aria-label': title} as const});

const styles = StyleSheet.create({actions: {flexDirection: 'row'}});
