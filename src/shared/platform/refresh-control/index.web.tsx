import {type PropsWithChildren, useEffect, useEffectEvent, useRef} from 'react';
import {ActivityIndicator, StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {followPulls} from './follow-pulls';
import type {RefreshControl as Contract, RefreshControlProps} from './types';

export type {RefreshControlProps} from './types';

/** How far the disc comes down, in which it shows that a refresh is under way. */
const REST = 56;

/** Lies around the scroll view. The disc follows the finger, and stays until the refresh has ended. */
export const RefreshControl: Contract = ({
  refreshing,
  onRefresh,
  tintColor,
  progressBackgroundColor,
  style,
  children,
}: PropsWithChildren<RefreshControlProps>) => {
  const area = useRef<View>(null);
  const pulled = useSharedValue(0);
  // Where the disc goes. It sets out a frame later, and a fast answer comes before that.
  const goal = useRef(0);
  const rest = useEffectEvent(() => {
    const place = refreshing ? REST : 0;
    // A page that opens has better things to do than to move the disc from nowhere to nowhere.
    if (goal.current !== place) pulled.value = withTiming(place);
    goal.current = place;
  });
  const release = useEffectEvent(() => {
    if (pulled.value >= REST && !refreshing) onRefresh?.();
    rest();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the disc moves when a refresh begins or ends
  useEffect(() => rest(), [refreshing]);
  useEffect(
    () =>
      followPulls(area.current as unknown as HTMLElement, {
        onPull: distance => {
          goal.current = Math.min(distance / 2, 1.5 * REST);
          pulled.value = goal.current;
        },
        onRelease: () => release(),
      }),
    [pulled],
  );

  const place = useAnimatedStyle(() => ({
    opacity: Math.min(1, pulled.value / REST),
    transform: [{translateY: pulled.value - REST}],
  }));
  return (
    <View ref={area} style={style}>
      {children}
      <Animated.View style={[styles.disc, {backgroundColor: progressBackgroundColor}, place]}>
        <ActivityIndicator
          aria-hidden={!refreshing}
          color={tintColor}
          animating={refreshing}
          hidesWhenStopped={false}
        />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    top: 8,
    alignSelf: 'center',
    padding: 10,
    borderRadius: 20,
    pointerEvents: 'none',
  },
});
