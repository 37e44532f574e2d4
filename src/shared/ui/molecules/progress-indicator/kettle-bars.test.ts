/*
 * Writes a row of bars as a string, one character for each bar, so that a failure shows which bar
 * is wrong.
 */
import {kettleBars} from './kettle-bars';

const marks = {filled: '#', marker: '|', empty: '.'};

// 6 of 100 over 8 bars is 0.48, which rounds to none filled; 56.25 is 4.5, which rounds up to 5.
test.each([
  ['cold water', 0, 0, 100, '........'],
  ['a little warmth, less than half a bar', 6, 0, 100, '|.......'],
  ['warm water', 60, 0, 100, '#####|..'],
  ['half a bar', 56.25, 0, 100, '#####|..'],
  ['water at its goal', 100, 0, 100, '########'],
  ['water hotter than its goal', 95, 0, 40, '########'],
  ['water colder than the scale', -10, 0, 100, '|.......'],
  ['a scale without length', 20, 40, 40, '|.......'],
  ['the start of a scale without length', 40, 40, 40, '........'],
])('%s', (_, currentValue, minValue, maxValue, row) =>
  expect(
    kettleBars(8, {currentValue, minValue, maxValue})
      .map(bar => marks[bar])
      .join(''),
  ).toBe(row),
);
