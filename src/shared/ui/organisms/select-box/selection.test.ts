/*
 * Checks the selection by playing a series of presses.
 */
import {type Id, press} from './selection';

/**
 * Each press works on the result of the one before.
 */
const after = (presses: Id[], isMultiSelect: boolean, selected: Id[] = []) =>
  presses.reduce((ids: Id[], id) => press(ids, id, isMultiSelect), selected);

test('a single choice moves from row to row and stays where it is pressed again', () => {
  expect(after(['b', 'b'], false, ['a'])).toEqual(['b']);
});

test('several choices keep the order of their presses, and a second press takes one back', () => {
  expect(after(['c', 'a', 'b', 'a'], true)).toEqual(['c', 'b']);
  // The string '1' takes back the number 1.
  expect(after(['1'], true, [1, 2])).toEqual([2]);
});
