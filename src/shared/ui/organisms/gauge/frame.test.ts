/*
 * Checks that a finger on the turned gauge finds the right angle of the unturned drawing, and that
 * a touch square includes its border.
 */
import {angleUnder, beforeTurn, containedInSquare, frameOf, pointAt} from './frame';

const frame = frameOf(320, 38);
/**
 * The radius is (320 − 38) / 2 = 141, and a point at 45° lies 141 · √½ ≈ 99.7 from the centre
 * along both axes.
 */
const diagonal = 141 * Math.SQRT1_2;

test.each([
  ['low end, at the lower left', 160 - diagonal, 160 + diagonal, 0],
  ['middle, straight up', 160, 19, 0.75 * Math.PI],
  ['high end, at the lower right', 160 + diagonal, 160 + diagonal, 1.5 * Math.PI],
  ['gap, straight down', 160, 301, 1.75 * Math.PI],
])('a finger on the %s', (_, x, y, angle) => {
  const point = beforeTurn({x, y}, frame);
  // Just short of a full turn is as good as none.
  expect((angleUnder(point, frame) + 1e-9) % (2 * Math.PI)).toBeCloseTo(angle);
  // Turning back must also give the very point that `pointAt` draws for that angle.
  expect(point.x).toBeCloseTo(pointAt(angle, frame).x);
  expect(point.y).toBeCloseTo(pointAt(angle, frame).y);
});

test.each([
  [19, 19, true],
  [-19, 0, true],
  [19.1, 0, false],
  [0, -19.1, false],
])('a touch %d to the right of and %d below a point takes hold of it: %s', (dx, dy, isHeld) =>
  expect(containedInSquare({x: 50 + dx, y: 80 + dy}, {x: 50, y: 80}, 38)).toBe(isHeld),
);
