/*
 * Pins down which path data counts as whole: the first table must pass, the second must fail. Each
 * case stands second, after a good path, so a check that stopped at the first would not do.
 */
import {hasWholePaths} from './whole-paths';

/**
 * `id` ends in d but must not be read as path data: its 2 would fail.
 */
const path = (d: string) => `<svg><path d="M1 1h1"/><path id="2" d="${d}"/></svg>`;

test.each([
  '',
  ' m0,0 , 5-5.5.5.5\n\tL1\r\n1 Z ZM+3 .3',
  'M0 0h1 2 3v4 5',
  'M1e-7,2E+1l1 1 2 2',
  'M0 0a1 1 0 015 5 1 1 0 1 1-.5.5',
  'M0 0c1 1 2 2 3 3s1 1 2 2q1 1 2 2t5 5',
])('the path "%s" is whole', d => {
  expect(hasWholePaths(path(d))).toBe(true);
});

// Flags are one digit each: in `0155` they are 0 and 1, then 55 is a single number, so the arc has
// six of seven.
test.each([
  'M',
  'M0',
  'M0 0L1 1 2',
  'M0 0L1 -',
  'M0 0L1 1e',
  'M0 0c1 1 2 2 3',
  'M0 0a1 1 0 0',
  'M0 0a1 1 0 0155',
  'M0 0a1 1 0 2 1 5 5',
  'M0 0z1 1',
  'L1 1',
  '1 1',
  'none',
  'M0 0&',
])('the path "%s" is not', d => {
  expect(hasWholePaths(path(d))).toBe(false);
});

// The points are read as if M stood before them: five numbers don't divide into pairs.
test('a polygon needs both coordinates of each corner', () => {
  expect(hasWholePaths(`<polygon points=''/><polyline points='0,0 5,5-5,5'/>`)).toBe(true);
  expect(hasWholePaths(`<polygon points='0,0 5,5 -5'/>`)).toBe(false);
});
