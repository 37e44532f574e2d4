/*
 * Feeds odd values to the shapes and checks what is left of them: a misfit in the core costs the
 * whole record, one in the rest only its field, and one in a list only its entry.
 */
import {blank, flag, list, moment, number, numeric, oneOf, orElse, record, text} from './shape';

/**
 * `size` is in the core but can't fail, as `orElse` puts 0 in its place; only `id` can sink the
 * record.
 */
const room = record({id: text, size: orElse(number, 0)}, {name: text, kind: oneOf(['bath', 'hall'])});

test.each([
  ['a field that is not named stays behind', {id: 'a', size: 1, colour: 'red'}, {id: 'a', size: 1}],
  ['a field that may be missing, and is odd', {id: 'a', name: {}, kind: 'attic'}, {id: 'a', size: 0}],
  ['the core is missing', {name: 'Kitchen'}, undefined],
  ['the core is odd', {id: null}, undefined],
  ['a list is no record', [], undefined],
  ['nor is null', null, undefined],
])('a record: %s', (_what, value, shaped) => {
  expect(room(value)).toEqual(shaped);
});

test.each([
  ['one odd entry takes no other along', [{id: 'a'}, null, 'b', {}, {id: 'c'}], ['a', 'c']],
  ['an empty one is empty', [], []],
  ['one of odd entries alone is none', [null, {}], undefined],
  ['a record is none', {0: {id: 'a'}}, undefined],
])('a list: %s', (_what, value, ids) => {
  expect(list(room)(value)?.map(({id}) => id)).toEqual(ids);
});

test('numbers and dates that were written as text are read', () => {
  // A blank text must not reach `Number`, which would make 0 of it. The spread `Array(4)` stands
  // for four times undefined.
  expect(['7.5', 7, '', ' ', 'seven', null].map(numeric)).toEqual([7.5, 7, ...Array(4)]);
  expect(['2027-01-01T00:00Z', 'today', 7].map(moment)).toEqual([new Date(Date.UTC(2027, 0)), ...Array(2)]);
});

test('a store begins with the values that the fields bring along', () => {
  expect(blank(record({name: orElse(text, ''), isOn: orElse(flag, true)}))).toEqual({name: '', isOn: true});
  // `blank` shapes an empty record, and the `id` of a room brings no value along.
  expect(() => blank(room)).toThrow();
});
