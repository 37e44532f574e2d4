import type {ReactNode} from 'react';
import {View} from 'react-native';
import Animated, {interpolate, type SharedValue, useAnimatedStyle, withSpring} from 'react-native-reanimated';

type AnimatedHeaderProps = {
  /** How far the list has scrolled. */
  pos: SharedValue<number>;
  width: number;
  children?: ReactNode;
};

/** Comes in over the top of a list once its own header has scrolled away. */
export const AnimatedHeader = ({pos, width, children}: AnimatedHeaderProps) => {
  const place = useAnimatedStyle(() => ({
    opacity: interpolate(pos.value, [REGULAR_HEADER_HEIGHT, REGULAR_HEADER_HEIGHT + 50], [0, 1], 'clamp'),
    transform: [
      {
        translateY: withSpring(
          interpolate(
            pos.value,
            [REGULAR_HEADER_HEIGHT, REGULAR_HEADER_HEIGHT + 100],
            [-SCROLL_HEADER_HEIGHT, 0],
            'clamp',
          ),
          spring,
        ),
      },
    ],
  }));
  return (
    <View style={{zIndex: 2}}>
      <View style={[frame, {width}]}>
        <Animated.View style={[{height: SCROLL_HEADER_HEIGHT}, place]}>{children}</Animated.View>
      </View>
    </View>
  );
};

const REGULAR_HEADER_HEIGHT = 358;
const SCROLL_HEADER_HEIGHT = 136;
const spring = {damping: 100, stiffness: 300};

// What is out of sight must not take the touches of what lies above.
const frame = {
  position: 'absolute',
  height: SCROLL_HEADER_HEIGHT,
  overflow: 'hidden',
  pointerEvents: 'box-none',
} as const;
