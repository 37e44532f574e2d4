import type {PathProps, RectProps} from 'react-native-svg';

/** A picture as data: its own size, and its layers from the lowest to the topmost. */
export type Drawing = {
  size: number | [width: number, height: number];
  /** Without one the picture's own size is its grid. */
  viewBox?: string;
  /** What `color` means where the caller gives none. */
  color?: Paint;
  layers: Layer[];
};

/** A path (`d`) or else a rectangle. */
export type Layer = Omit<PathProps & RectProps, 'fill' | 'stroke'> & {fill?: Paint; stroke?: Paint};

/** A colour text, `color` for the caller's own, or a place in the theme's palette such as `icon.onColor`. */
export type Paint = string;
