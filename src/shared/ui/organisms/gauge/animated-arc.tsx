/*
 * Draws a round-ended arc whose length follows a shared value, so that it moves without a render
 * of the component.
 */
import Animated, {type SharedValue, useAnimatedProps} from 'react-native-reanimated';
import {Path} from 'react-native-svg';
import {arcPath} from '../../atoms/arc';
import type {Frame} from './frame';

type Props = {
  frame: Frame;
  /** How far the arc reaches clockwise from `from`. */
  span: SharedValue<number>;
  /** Where it begins: radians from 3 o'clock, counter-clockwise. */
  from?: number;
  strokeWidth: number;
  color: string;
};

export const AnimatedArc = ({frame: {center, radius}, span, from = 0, strokeWidth, color}: Props) => {
  // Angles grow counter-clockwise here, so a clockwise reach is subtracted: a span of π/2 from 0
  // starts at −π/2, which is 6 o'clock.
  const shape = useAnimatedProps(() => ({
    d: arcPath({center, R: radius, start: from - span.value, end: from}),
  }));
  return (
    <AnimatedPath
      animatedProps={shape}
      fill="none"
      stroke={color}
      strokeWidth={strokeWidth}
      strokeLinecap="round"
    />
  );
};

/**
 * Made once, outside the component: a new type at each render would mount the path anew.
 */
const AnimatedPath = Animated.createAnimatedComponent(Path);
