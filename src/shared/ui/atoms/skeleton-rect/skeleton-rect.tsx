/*
 * Draws placeholder rectangles with a band of light that crosses them again and again. The
 * rectangle clips an animated layer of its own size, and that layer holds an SVG gradient. Colours
 * come from the theme unless the caller gives them, and the movement is a declarative animation,
 * so no state or timer is kept here.
 */
import {useId} from 'react';
import {type DimensionValue, StyleSheet, View, type ViewProps} from 'react-native';
import Animated from 'react-native-reanimated';
import {Defs, LinearGradient, Rect, Stop, Svg} from 'react-native-svg';
import {useTheme} from '../../theme';

export type SkeletonRectProps = ViewProps & {
  width?: DimensionValue;
  height?: DimensionValue;
  borderRadius?: number;
  backgroundColor?: string;
  /** Of the light that wanders over the rectangle. */
  foregroundColor?: string;
};

/**
 * The caller's `style` comes last and can override size and colour. `overflow: 'hidden'` must
 * stay, or the light would show beside the rectangle on its way in and out.
 */
export const SkeletonRect = ({
  width = '100%',
  height = '100%',
  borderRadius = 0,
  backgroundColor,
  foregroundColor,
  style,
  ...props
}: SkeletonRectProps) => {
  const {layer, background} = useTheme().palette;
  return (
    <View
      aria-hidden
      {...props}
      style={[
        {
          width,
          height,
          borderRadius,
          overflow: 'hidden',
          backgroundColor: backgroundColor ?? layer.secondary,
        },
        style,
      ]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, wandering]}>
        <Shimmer color={foregroundColor ?? background.secondary} />
      </Animated.View>
    </View>
  );
};

/**
 * The same component under a second name, so a change to SkeletonRect shows in both.
 */
export const SkeletonRectRecipes = SkeletonRect;

/** Stands on the page itself, whose background is that of the rectangles in cards. */
export const SkeletonCard = (props: SkeletonRectProps) => (
  <SkeletonRect borderRadius={12} backgroundColor={useTheme().palette.layer.primary} {...props} />
);

/**
 * The band is clear at both ends and full in the middle, so it has no hard edge.
 */
const Shimmer = ({color}: {color: string}) => {
  // On the web a `url(#…)` is looked up in the whole document. With a shared id, rectangles of
  // different colours could take each other's gradient.
  const id = useId();
  return (
    <Svg width="100%" height="100%">
      <Defs>
        <LinearGradient id={id}>
          <Stop offset="0" stopColor={color} stopOpacity={0} />
          <Stop offset="0.5" stopColor={color} />
          <Stop offset="1" stopColor={color} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
};

/**
 * Percentages are of the layer's own width: it starts wholly to the left and ends wholly to the
 * right, so the jump back to the start is out of sight.
 */
const wandering = {
  animationName: {from: {transform: [{translateX: '-100%'}]}, to: {transform: [{translateX: '100%'}]}},
  animationDuration: '1500ms',
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const;
