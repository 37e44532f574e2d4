/*
 * Checks both directions between a value and its place on the scale, including uneven steps and an
 * empty range.
 */
import {placeOf, valueAt} from './scale';

const percent = {minValue: 0, maxValue: 100, step: 5};

// At 0.42 the value is 42, or 8.4 steps of 5, which rounds to 8 and gives 40. With steps of 4 up
// to 10, the end rounds to 12 and is cut back to 10. Step 0 means no rounding.
test.each([
  [0.42, percent, 40],
  [0.43, percent, 45],
  [1, percent, 100],
  [0.5, {minValue: -10, maxValue: 10, step: 1}, 0],
  [0.3, {minValue: 0, maxValue: 1, step: 0.1}, 0.3],
  [1, {minValue: 0, maxValue: 10, step: 4}, 10],
  [0.333, {minValue: 0, maxValue: 1, step: 0}, 0.333],
])('the thumb at %f of %j means %f', (place, scale, value) => expect(valueAt(place, scale)).toBe(value));

// Where both ends are 5, the division is 0/0, and the place falls back to 0.
test.each([
  [40, percent, 0.4],
  [-5, percent, 0],
  [105, percent, 1],
  [5, {minValue: 5, maxValue: 5, step: 1}, 0],
])('%f on %j lies at %f', (value, scale, place) => expect(placeOf(value, scale)).toBe(place));
