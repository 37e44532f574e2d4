import {arcPath} from './arc';

const quarter = Math.PI / 2;

// The way ends at 3 o'clock or above it, on a circle of radius 10 about (20, 20).
test.each([
  ['three quarters, the long way round', quarter, 0, 1, [20, 10], [30, 20]],
  ['the top right quarter', 0, quarter, 0, [30, 20], [20, 10]],
  ['a short stroke across 3 o’clock', -quarter / 3, quarter / 3, 0, [28.66, 25], [28.66, 15]],
  ['exactly half', 0, Math.PI, 0, [30, 20], [10, 20]],
])('%s', (_, start, end, isLarge, from, to) => {
  const path = arcPath({center: {x: 20, y: 20}, R: 10, start, end});
  const numbers = path.match(/-?[\d.]+(e-\d+)?/g)?.map(number => Math.round(Number(number) * 100) / 100);
  expect(numbers).toEqual([...from, 10, 10, 0, isLarge, 0, ...to]);
});
