/*
 * Checks how a dial's angles and values turn into each other. The expected angles come from a
 * plain proportion over three quarters of a turn, which is not clamped, so a case can start
 * between units or beyond the limit. A choice has an angle to rest at and a value, and the two can
 * differ.
 */
import {getCommonValue, type Range, settle, stepFrom, valueToRad} from './range';

const kettle: Range = {minValue: 35, maxValue: 100, maxSetValue: 90, step: 1};
const humidifier: Range = {minValue: 40, maxValue: 80, maxSetValue: 80, step: 5};
/**
 * Its limit is no multiple of five up from 40, so rounding up can overshoot it.
 */
const unevenLimit: Range = {minValue: 40, maxValue: 80, maxSetValue: 77, step: 5};

/** The angle of a value that may lie between two units. */
const at = (value: number, {minValue, maxValue}: Range) =>
  ((value - minValue) / (maxValue - minValue)) * 1.5 * Math.PI;

// Values off the scale stop at its ends; 67.5 is halfway from 35 to 100.
test.each([
  [35, 0],
  [20, 0],
  [100, 1.5 * Math.PI],
  [120, 1.5 * Math.PI],
  [67.5, 0.75 * Math.PI],
])('%d on a dial from 35 to 100 stands at %d', (value, angle) =>
  expect(valueToRad(value, kettle)).toBeCloseTo(angle),
);

// At 76 the next five would be 80, so the limit of 77 is the value, though the dial rests at 76.
test.each([
  ['the nearest unit', 45.4, kettle, 45, 45],
  ['the upper one of two as near', 45.5, kettle, 46, 46],
  ['the limit, from beyond it', 97, kettle, 90, 90],
  ['a whole percent, which counts as the next five', 43, humidifier, 43, 45],
  ['no five above the limit', 76, unevenLimit, 76, 77],
])('a dial let go comes to rest at %s', (_, from, range, rest, value) => {
  const choice = settle(at(from, range), range);
  expect(choice.angle).toBeCloseTo(at(rest, range));
  expect(choice.value).toBe(value);
});

// The step is added to where the dial stands: 43 goes to 48, which counts as 50.
test.each([
  ['up', 45, 1, kettle, 46, 46],
  ['down', 45, -1, kettle, 44, 44],
  ['up, pressed again on the way to the limit', 89.9, 1, kettle, 90, 90],
  ['down, pressed again on the way to the low end', 35.2, -1, kettle, 35, 35],
  ['down from beyond the limit', 100, -1, kettle, 90, 90],
  ['up by five from between two fives', 43, 1, humidifier, 48, 50],
  ['up by five, but not past the high end', 77, 1, humidifier, 80, 80],
] as const)('a step %s', (_, from, direction, range, rest, value) => {
  const choice = stepFrom(at(from, range), direction, range);
  expect(choice.angle).toBeCloseTo(at(rest, range));
  expect(choice.value).toBe(value);
});

test('the value beyond the limit is shown as it is', () =>
  expect(getCommonValue(at(97, kettle), kettle)).toBe(97));
