/*
 * Pins down how the number helpers round at halves, at binary fractions and at odd counts of
 * decimals, and what a numeric field keeps.
 */
import {
  convertByteToMegabyte,
  getValidNumber,
  percentToValue,
  toFixedNumber,
  valueToPercent,
} from './numbers';

test.each([
  [72.35, 1, 72.4],
  [1.005, 2, 1.01],
  [0.15, 1, 0.2],
  [24.691, 1, 24.7],
  [72400.4, 0, 72400],
  [-1.26, 1, -1.3],
])('%p to %p decimals is %p', (value, decimals, rounded) => {
  expect(toFixedNumber(value, decimals)).toBe(rounded);
});

// One byte over a megabyte already counts as 2. Decimals of -1 are raised to 0, and 2.9 is cut to
// 2: 1.4648… becomes 1.47.
test.each([
  [1048576, 0, 1],
  [1048577, 0, 2],
  [1536000, 2, 1.47],
  [1048577, -1, 2],
  [1536000, 2.9, 1.47],
])('%p bytes with %p decimals are %p megabytes', (bytes, decimal, megabytes) => {
  expect(convertByteToMegabyte(bytes, {decimal})).toBe(megabytes);
});

test('a brightness and its percentage round to the nearest, halves up', () => {
  expect(valueToPercent(128, 255)).toBe(50);
  expect(percentToValue(50, 255)).toBe(128);
});

test.each([
  ['12.50', '12.50'],
  ['12,5', '12.5'],
  ['1 000,5', '1000.5'],
  ['-3', '-3'],
])('a numeric field keeps %p as %p', (typed, kept) => {
  expect(getValidNumber(typed)).toBe(kept);
});
