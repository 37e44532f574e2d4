/*
 * Checks elapsedShare against a table of countdowns, including those without a length or a known
 * total.
 */
import {elapsedShare} from './elapsed-share';

// Whole rounds drop out: 70 minutes left of 60 count as 10, hence 5 / 6, and 120 count as 0, hence
// 1. With seconds, 5:07 is 307, and 600 - 307 = 293.
test.each([
  ['nothing has passed', {cookingTime: 60, timeHours: 1, timeMinutes: 0}, 0],
  ['all has passed', {cookingTime: 60, timeHours: 0, timeMinutes: 0}, 1],
  ['more is left than the program takes', {cookingTime: 60, timeHours: 1, timeMinutes: 10}, 5 / 6],
  ['twice as much is left', {cookingTime: 60, timeHours: 2, timeMinutes: 0}, 1],
  [
    'seconds count',
    {cookingTime: 600, timeHours: 0, timeMinutes: 5, timeSeconds: 7, isResolutionSeconds: true},
    293 / 600,
  ],
  ['seconds do not count', {cookingTime: 10, timeHours: 0, timeMinutes: 5, timeSeconds: 7}, 0.5],
  ['the program has no length', {cookingTime: 0, timeHours: 0, timeMinutes: 5}, 0],
  ['the total is not known', {timeHours: 0, timeMinutes: 5}, undefined],
])('the share of a countdown when %s', (_, countdown, share) => {
  const drawn = elapsedShare(countdown);
  // toBeCloseTo compares numbers only, so an undefined share needs its own check.
  if (share === undefined) expect(drawn).toBeUndefined();
  else expect(drawn).toBeCloseTo(share);
});
