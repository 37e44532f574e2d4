/*
 * Draws the holes of the soleplate as one path of ellipses under a single gradient. The path is
 * built once, when the module loads, from a table of rows whose dots grow and spread downwards as
 * if seen in perspective. The component only places it and colours it, so a render does no
 * geometry.
 */
import {memo, useId} from 'react';
import {Defs, G, Path, RadialGradient, Stop} from 'react-native-svg';
import {useTheme} from '@/shared/ui/theme';

type IronDotsGridProps = {
  /** Of its top left corner. */
  x: number;
  y: number;
  opacity: number;
  /**
   * The theme's tertiary card colour if left out.
   */
  color?: string;
};

/** The holes of a soleplate seen from above, faint towards its edge. */
export const IronDotsGrid = memo(({x, y, opacity, color}: IronDotsGridProps) => {
  // Gradients are found by id, so each grid needs one of its own.
  const id = useId();
  const {tertiary} = useTheme().palette.card;
  const stopColor = color ?? tertiary;
  // The gradient is a circle of radius 1 stretched to 157.217 by 44 around the middle of the grid,
  // at 122 and 44. It is measured in the grid's own units, so it runs across all the dots
  // together.
  return (
    <G x={x} y={y} opacity={opacity}>
      <Defs>
        <RadialGradient
          id={id}
          gradientUnits="userSpaceOnUse"
          cx={0}
          cy={0}
          r={1}
          gradientTransform={`matrix(157.217 0 0 ${IRON_GRID_HEIGHT / 2} ${MIDDLE} ${IRON_GRID_HEIGHT / 2})`}
        >
          <Stop offset="0" stopColor={stopColor} />
          <Stop offset="1" stopColor={stopColor} stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Path d={dots} fill={`url(#${id})`} />
    </G>
  );
});
IronDotsGrid.displayName = 'IronDotsGrid';

export const IRON_GRID_WIDTH = 244;
const IRON_GRID_HEIGHT = 88;
const MIDDLE = IRON_GRID_WIDTH / 2;

/** A dot's height by its width, and the way to the next by its half width. */
const FLATNESS = 0.7198;
const SPACING = 7.5;

/**
 * The rows fill the grid exactly: the first dots touch 0 at the top, the last reach 88, and the
 * fifth row is 11 * 7.5 * 2.8876 + 2 * 2.8876, or about 244, wide. Changing a row may mean
 * changing the grid's width or height.
 */
const rows = [
  {count: 12, y: 1.6511, radius: 2.2939},
  {count: 12, y: 9.6284, radius: 2.4291},
  {count: 12, y: 18.0534, radius: 2.5737},
  {count: 12, y: 26.8106, radius: 2.7233},
  {count: 12, y: 36.2447, radius: 2.8876},
  {count: 10, y: 47.0658, radius: 3.0729},
  {count: 10, y: 58.4077, radius: 3.2608},
  {count: 8, y: 71.2901, radius: 3.4815},
  {count: 4, y: 85.3216, radius: 3.721},
];

const dots = rows
  .flatMap(({count, y, radius}) =>
    Array.from({length: count}, (_, at) => {
      // Counts from the middle of the row, so that it stays symmetric: four dots stand at -1.5,
      // -0.5, 0.5 and 1.5 spacings.
      const x = MIDDLE + (at - (count - 1) / 2) * SPACING * radius;
      return ellipse(x, y, radius, radius * FLATNESS);
    }),
  )
  .join('');

/**
 * Must stay a function declaration: dots calls it while the module loads, before this point is
 * reached.
 */
function ellipse(x: number, y: number, across: number, down: number) {
  const half = (way: number) => `a${across} ${down} 0 1 0 ${way} 0`;
  // Two half turns, there and back, because an arc that ends where it starts draws nothing.
  return `M${x - across} ${y}${half(2 * across)}${half(-2 * across)}z`;
}
