/*
 * Puts one record, with a number, a flag and an absence each written in an appliance's way,
 * through every reader.
 */
import {getPropAny, getPropBoolean, getPropNumber, getPropString} from './props';

const state = {temp: '40', on: 1, off: 'false', mode: 'auto', nothing: null};

test('a value is read as the kind that is asked for', () => {
  expect(getPropNumber(state, 'temp')).toBe(40);
  expect(getPropBoolean(state, 'on')).toBe(true);
  expect(getPropBoolean(state, 'off', true)).toBe(false);
  expect(getPropString(state, 'on')).toBe('1');
});

test('what is missing or cannot be read gives the default', () => {
  expect(getPropNumber(state, 'mode', 7)).toBe(7);
  // Null is turned away before the conversion: `Number(null)` would give 0 and hide the default.
  expect(getPropNumber(state, 'nothing', 7)).toBe(7);
  expect(getPropString(undefined, 'mode', 'none')).toBe('none');
  expect(getPropBoolean(state, 'missing')).toBeUndefined();
});

test('a key is looked up among the record’s own', () => {
  // Every plain object inherits `constructor`, so a bare lookup would find a function here.
  expect(getPropAny(state, 'constructor')).toBeUndefined();
});
