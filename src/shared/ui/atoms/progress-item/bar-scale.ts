import {interpolate} from 'react-native-reanimated';

/** How high a bar of a row stands while the wave runs along the row: from 1 up to `topScale`. */
export function barScale(progress: number, {index, count, topScale}: BarPlace) {
  'worklet';
  const steps = count + 1;
  const wave = [index / steps, (index + 1) / steps, (index + 2) / steps];
  return interpolate(progress, wave, [1, topScale, 1], 'clamp');
}

export type BarPlace = {
  /** The bar's place in its row, from 0. */
  index: number;
  count: number;
  topScale: number;
};
