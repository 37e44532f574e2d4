/*
 * With 8 bars the wave has 9 steps: bar 7 starts at 7/9, peaks at 8/9 and is down at 1.
 */
import {barScale} from './bar-scale';

test.each([
  [0, 0, 1],
  [0, 1 / 9, 3],
  [0, 2 / 9, 1],
  [0, 1, 1],
  [7, 7 / 9, 1],
  [7, 7.5 / 9, 2],
  [7, 8 / 9, 3],
  [7, 1, 1],
])('bar %i of 8 at %f of the wave', (index, progress, scale) => {
  expect(barScale(progress, {index, count: 8, topScale: 3})).toBeCloseTo(scale);
});
