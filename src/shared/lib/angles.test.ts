/*
 * Pins the direction of angles and arcs, and the edge where a full turn becomes 0.
 */
import {absoluteDuration, arc, normalize, PI, TAU} from './angles';

test.each([
  [PI / 2, 0, 1.5 * PI],
  [0, PI / 2, PI / 2],
  [-PI / 6, PI / 6, PI / 3],
  [1, 1, 0],
])('from %p to %p it is %p counter-clockwise', (start, end, way) => {
  expect(absoluteDuration(start, end)).toBeCloseTo(way);
});

test('a whole turn is no turn, however small the error below it', () => {
  expect(normalize(TAU)).toBe(0);
  // Adding a turn to so small a negative rounds to exactly 2π; the second remainder makes it 0.
  expect(normalize(-1e-17)).toBe(0);
});

test('an arc runs counter-clockwise on the screen', () => {
  expect(arc(10, 20, 5, true)).toBe('A 5 5 0 1 0 10 20');
});
