/*
 * Converts weights and lengths, and writes ounces out for people. Results of `convert` are rounded
 * to the precision of the target unit, so going there and back may lose something: 1 g becomes 0
 * oz. `toKilograms` leaves its result unrounded. The kitchen scales' pair of units and the text
 * both build on the same constants.
 */
import {toFixedNumber} from '../numbers';

export const G_TO_OZ = 0.03527396195;
export const OZ_TO_G = 28.34952;

/** Decimals kept. */
export const G_PRECISION = 0;
export const OZ_PRECISION = 1;

const OZ_IN_LB = 16;

/**
 * Keys are in lower case because `toKilograms` lowers the unit before it looks here: "ST" finds
 * `st`.
 */
const kilogramsIn = {kg: 1, lb: 0.45359237, st: 6.35029318};

type PersonUnit = keyof typeof kilogramsIn;

/** A person's weight, in whatever unit the scale is set to. */
export const toKilograms = (weight: number, unit: PersonUnit | Uppercase<PersonUnit>) =>
  weight * kilogramsIn[unit.toLowerCase() as PersonUnit];

export const convert = {
  centimetersToMeters: (centimeters: number) => toFixedNumber(centimeters / 100, 2),
  metersToCentimeters: ({meters}: {meters: number}) => toFixedNumber(meters * 100, 0),
  gramsToKilograms: (grams: number) => toFixedNumber(grams / 1000, 1),
  kilogramsToGrams: (kilograms: number) => toFixedNumber(kilograms * 1000, 0),
  poundsToOunces: (pounds: number) => toFixedNumber(pounds * OZ_IN_LB, 1),
  ouncesToPounds: (ounces: number) => toFixedNumber(ounces / OZ_IN_LB, 1),
  gramsToOunces: (grams: number) => toFixedNumber(grams * G_TO_OZ, OZ_PRECISION),
  ouncesToGrams: (ounces: number) => toFixedNumber(ounces * OZ_TO_G, G_PRECISION),
};

/** One weight in both units of the kitchen scales. */
export type ScalesWeight = {g: number; oz: number};

/**
 * The unit that was measured is only rounded, and the other is reckoned from the unrounded weight:
 * 10 oz gives 283 g, 1000 g gives 35.3 oz.
 */
export const convertWeight = ({
  weight,
  system,
}: {
  weight: number;
  system: keyof ScalesWeight;
}): ScalesWeight =>
  system === 'oz'
    ? {g: convert.ouncesToGrams(weight), oz: toFixedNumber(weight, OZ_PRECISION)}
    : {g: toFixedNumber(weight, G_PRECISION), oz: convert.gramsToOunces(weight)};

/** "2 фун. 3.3 ун."; a tared scale may show less than nothing: "-5 ун." */
export const formatOz = (ounces: number): string => {
  // The sign is taken off first, as rounding down would count -20 ounces as -2 pounds.
  if (ounces < 0) return `-${formatOz(-ounces)}`;
  const pounds = Math.floor(ounces / OZ_IN_LB);
  // Rounded because the remainder of a fraction is inexact: 35.3 % 16 comes out just below 3.3.
  const rest = toFixedNumber(ounces % OZ_IN_LB, 1);
  if (!pounds) return `${rest} ун.`;
  return rest ? `${pounds} фун. ${rest} ун.` : `${pounds} фун.`;
};
