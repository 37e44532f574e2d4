import type {PathProps, RectProps} from 'react-native-svg';

/** A picture as data: its measures, and its layers from the lowest to the topmost. */
export type Drawing = {
  /** Its own width and height; a picture without them has the size that the caller gives. */
  size?: number | readonly [width: number, height: number];
  /**
   * The bounds of the layers' grid; without them it is as large as the picture's own size. On `canvas` it is as large
   * as the picture is drawn, so that nothing in it is scaled; with `canvasUnlessSized` that holds for `width` and
   * `height`, while `size` scales.
   */
  viewBox?: 'canvas' | 'canvasUnlessSized' | (string & {});
  /** What `color` stands for where the caller gives none. */
  color?: Paint;
  /** The props that it reads, where it does not read all of them. The others go to its root. */
  reads?: readonly OwnProp[];
  layers: readonly Layer[];
};

export type OwnProp = 'size' | 'width' | 'height' | 'color';

/** A path (`d`) or else a rectangle. A shape with neither fill nor stroke takes the root's. */
export type Layer = Omit<PathProps & RectProps, 'fill' | 'stroke'> & {fill?: Paint; stroke?: Paint};

/**
 * A colour; a place in the theme's palette such as `icon.primary`; `color` for the caller's own, and `onColor` for what
 * stands on it.
 */
export type Paint = string;

export const ink = '#191919';

export const round = {strokeLinecap: 'round', strokeLinejoin: 'round'} as const;

/** The letter i, as large as the exclamation mark. */
export const info = 'M10 3h4v4h-4zM10 10h4v11h-4z';

export function circle(x: number, y: number, radius: number) {
  return `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`;
}

/** Puts a sign of the 24-point grid around a point, so large that it fits a disc of this radius. */
export function signAt(x: number, y: number, radius: number) {
  return `translate(${x} ${y}) scale(${radius * 0.058}) translate(-12 -12)`;
}

/** A sign drawn in lines on a grid of 24. */
export function lineSign(d: string, size = 24): Drawing {
  return {
    size,
    viewBox: '0 0 24 24',
    color: 'icon.primary',
    layers: [{d, stroke: 'color', strokeWidth: 2, ...round}],
  };
}

export function solidSign(d: string): Drawing {
  return {size: 24, color: 'icon.primary', layers: [{d, fill: 'color'}]};
}
