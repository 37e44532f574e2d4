/*
 * Checks `labelOffset` around its edge, which for a threshold of 1.3 lies at -104 * 1.3 = -135.2.
 */
import {labelOffset} from './label-offset';

test.each([
  [0, 40],
  [-52, 20],
  [-104, 0],
  [-134.2, 0],
  [-135.2, -31.2],
  [-136.2, -32.2],
  [-200, -96],
])('with the row moved by %d the label stands at %d', (dragX, offset) => {
  expect(labelOffset(dragX, 1.3)).toBeCloseTo(offset);
});
