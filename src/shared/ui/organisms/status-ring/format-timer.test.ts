/*
 * Pins the shapes of a time: hours lead unless seconds are given and the hours are 0.
 */
import {formatTimer} from './format-timer';

test.each([
  [1, 5, undefined, '1:05'],
  [0, 5, undefined, '0:05'],
  [12, 30, undefined, '12:30'],
  [undefined, undefined, undefined, '0:00'],
  [0, 5, 7, '5:07'],
  [0, 0, 9, '0:09'],
  [1, 5, 7, '1:05:07'],
])('%s h %s min %s s read %s', (hours, minutes, seconds, text) =>
  expect(formatTimer(hours, minutes, seconds)).toBe(text),
);
