import {type ReactNode, useEffect, useState} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import Animated, {interpolate, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

export type FadeTransitionProps = {
  /** True to show the children. */
  condition: boolean;
  duration?: number;
  /** The container's height along the fade, so that the room for the content opens and closes with it. */
  heightInterpolate?: {inputRange: number[]; outputRange: number[]};
  /** Removes the children once they have faded out. */
  unmountWhenFade?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export const FadeTransition = ({
  condition,
  duration = 300,
  heightInterpolate,
  unmountWhenFade,
  style,
  children,
}: FadeTransitionProps) => {
  const progress = useSharedValue(condition ? 1 : 0);
  const [isFaded, setIsFaded] = useState(!condition);
  if (condition && isFaded) setIsFaded(false);

  useEffect(() => {
    progress.value = withTiming(condition ? 1 : 0, {duration}, isDone => {
      if (isDone && !condition) scheduleOnRN(setIsFaded, true);
    });
  }, [condition, duration, progress]);

  const fade = useAnimatedStyle(() => ({
    opacity: progress.value,
    ...(heightInterpolate && {
      height: interpolate(progress.value, heightInterpolate.inputRange, heightInterpolate.outputRange),
    }),
  }));
  return (
    <Animated.View
      aria-hidden={!condition}
      style={[{overflow: 'hidden', pointerEvents: condition ? 'auto' : 'none'}, style, fade]}
    >
      {!(unmountWhenFade && isFaded) && children}
    </Animated.View>
  );
};
