/*
 * Pins the rounding of each conversion, the units of a person's weight in either case, and the
 * wording of ounces.
 */
import {convert, formatOz, toKilograms} from './units';

test('weights and lengths convert with the precision of their unit', () => {
  expect([
    convert.centimetersToMeters(175),
    convert.metersToCentimeters({meters: 1.75}),
    convert.gramsToKilograms(72350),
    convert.kilogramsToGrams(72.35),
    convert.poundsToOunces(2.5),
    convert.ouncesToPounds(40),
    convert.gramsToOunces(1000),
    convert.ouncesToGrams(10),
  ]).toEqual([1.75, 175, 72.4, 72350, 40, 2.5, 35.3, 283]);
});

test('a person weighs the same on a scale that is set to pounds or stones', () => {
  const weights = [toKilograms(155.25, 'lb'), toKilograms(11.1, 'ST'), toKilograms(70.42, 'KG')];
  // 155.25 lb is 70.4202 kg and 11.1 st is 70.4883 kg; `toKilograms` does not round, so whole
  // grams are compared.
  expect(weights.map(convert.kilogramsToGrams)).toEqual([70_420, 70_488, 70_420]);
});

// Covers no pounds, whole pounds, both parts together, and weights below zero, where one minus
// stands before the whole text.
test.each([
  [0, '0 ун.'],
  [8, '8 ун.'],
  [16, '1 фун.'],
  [35.3, '2 фун. 3.3 ун.'],
  [31.96, '1 фун. 16 ун.'],
  [-5, '-5 ун.'],
  [-20, '-1 фун. 4 ун.'],
])('%p ounces are written %p', (ounces, text) => {
  expect(formatOz(ounces)).toBe(text);
});
