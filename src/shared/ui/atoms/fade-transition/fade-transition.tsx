/*
 * Fades its children in and out while the space they take grows and shrinks with them. One shared
 * `progress` between 0 and 1 drives both opacity and height, and the height comes from measuring
 * the inner view.
 */
import {type ReactNode, useEffect, useState} from 'react';
import {type LayoutChangeEvent, type StyleProp, View, type ViewStyle} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

type FadeTransitionProps = {
  /** True to show the children. */
  condition: boolean;
  duration?: number;
  /** Removes the children once they have faded out. */
  unmountWhenFade?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The room for the children opens and closes with the fade. */
export const FadeTransition = ({
  condition,
  duration = 300,
  unmountWhenFade,
  style,
  children,
}: FadeTransitionProps) => {
  const progress = useSharedValue(condition ? 1 : 0);
  // Zero until the first layout, so even children shown from the start take no room before they
  // are measured.
  const height = useSharedValue(0);
  const [isFaded, setIsFaded] = useState(!condition);
  // Set while rendering, so that removed children are back before the fade in starts.
  if (condition && isFaded) setIsFaded(false);

  useEffect(() => {
    progress.value = withTiming(condition ? 1 : 0, {duration}, isDone => {
      // A fade cut short by a new one reports false and removes nothing. The callback runs on the
      // UI thread, so the state is set by way of the RN one.
      if (isDone && !condition) scheduleOnRN(setIsFaded, true);
    });
  }, [condition, duration, progress]);

  const fade = useAnimatedStyle(() => ({
    opacity: progress.value,
    height: progress.value * height.value,
  }));
  const measure = ({nativeEvent}: LayoutChangeEvent) => {
    height.value = nativeEvent.layout.height;
  };
  return (
    <Animated.View
      aria-hidden={!condition}
      style={[{overflow: 'hidden', pointerEvents: condition ? 'auto' : 'none'}, style, fade]}
    >
      <View onLayout={measure}>{!(unmountWhenFade && isFaded) && children}</View>
    </Animated.View>
  );
};
