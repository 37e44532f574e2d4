/*
 * Draws a dot that follows a shared position, moved by an animated style rather than by new
 * renders.
 */
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import {IconDot} from '../../icons';

type AnimatedDotProps = {
  /** Where the marker's centre lies in the parent. */
  pos: SharedValue<{x: number; y: number}>;
  size?: number;
  /** Of the outer disc. */
  color?: string;
};

export const AnimatedDot = ({pos, size = 24, color}: AnimatedDotProps) => {
  // The shift moves the top left corner, so half the size comes off: a centre at (100, 50) with
  // size 24 puts the corner at (88, 38).
  const place = useAnimatedStyle(() => ({
    transform: [{translateX: pos.value.x - size / 2}, {translateY: pos.value.y - size / 2}],
  }));
  return (
    <Animated.View style={[{position: 'absolute', top: 0, left: 0}, place]}>
      <IconDot size={size} color={color} />
    </Animated.View>
  );
};
