/*
 * Draws a dial's marks as one path in the ground colour and a second, red one over its low end.
 */
import {memo} from 'react';
import Animated, {type SharedValue, useAnimatedProps} from 'react-native-reanimated';
import {Path} from 'react-native-svg';
import {useTheme} from '../../theme';
import type {Marks} from './look';

type Props = {
  marks: Marks;
  /** Up to this angle, and `reach` further, the marks are red; without it none is. */
  angle?: SharedValue<number>;
};

export const MarkLines = ({marks, angle}: Props) => (
  <>
    <AllMarks marks={marks} />
    {angle && <RedMarks marks={marks} angle={angle} />}
  </>
);

/**
 * Redrawn only for a new `marks` object or theme, not while the dial turns.
 */
const AllMarks = memo(({marks}: Props) => (
  <Path {...stroke} d={marks.paths.join(' ')} stroke={useTheme().palette.content.surface} />
));

const RedMarks = ({marks: {paths, gap, reach}, angle}: Required<Props>) => {
  // Runs when the angle changes, without a React render. At 2.5 gaps with a reach of one gap,
  // floor(3.5) + 1 makes four marks red, as the first stands at zero.
  const shape = useAnimatedProps(() => ({
    d: paths.slice(0, Math.floor((angle.value + reach) / gap) + 1).join(' '),
  }));
  return <AnimatedPath {...stroke} animatedProps={shape} stroke={useTheme().palette.colors.red.main} />;
};

const AnimatedPath = Animated.createAnimatedComponent(Path);

const stroke = {strokeWidth: 4, strokeLinecap: 'round'} as const;
