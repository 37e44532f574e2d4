/*
 * Checks how a family's code table and a model's catalogue rows merge into one set of codes, and
 * how a number is turned back into a name. The cases share one radio table and build their rows
 * with a small helper.
 */
import {createCodes, nameOfCode} from './codes';

const radio = {
  valueName: 'radioState',
  prefix: 'RADIO_',
  codes: {OFF: 0, ON: 1, SEARCH: 2},
  meanings: {RADIO_AUTOSEARCH: 'SEARCH'} as const,
};

/**
 * A row with another `valueName` is left out of the merge, even if its meaning matches.
 */
const parameter = (valueMeaning: string, value: number, valueName = 'radioState') => ({
  valueName,
  valueMeaning,
  value,
});

// RADIO_AUTOSEARCH is translated to SEARCH, which becomes 7; RADIO_MUTE has no translation, so it
// keeps its prefix as a new name.
test.each([
  ['the family’s own without a catalogue', null, {OFF: 0, ON: 1, SEARCH: 2}],
  [
    'the catalogue’s, by its words or the family’s',
    [parameter('RADIO_ON', 5), parameter('OFF', 6)],
    {OFF: 6, ON: 5, SEARCH: 2},
  ],
  ['one under another word', [parameter('RADIO_AUTOSEARCH', 7)], {OFF: 0, ON: 1, SEARCH: 7}],
  ['the last of several', [parameter('RADIO_ON', 5), parameter('RADIO_ON', 6)], {OFF: 0, ON: 6, SEARCH: 2}],
  ['new ones', [parameter('RADIO_MUTE', 3)], {OFF: 0, ON: 1, SEARCH: 2, RADIO_MUTE: 3}],
  ['none of another kind', [parameter('RADIO_ON', 5, 'state')], {OFF: 0, ON: 1, SEARCH: 2}],
])('a model has %s', (_what, parameters, codes) => {
  expect(createCodes(radio, parameters)).toEqual(codes);
  // The cases share this table, so a merge that wrote into it would leak into the next one.
  expect(radio.codes).toEqual({OFF: 0, ON: 1, SEARCH: 2});
});

test('a number has the first of its names; 0 is a number, nothing is none', () => {
  // ON becomes 0 as well, and OFF wins because its key comes first.
  const codes = createCodes(radio, [parameter('RADIO_ON', 0)]);
  expect([0, 2, 9, undefined].map(code => nameOfCode(codes, code))).toEqual([
    'OFF',
    'SEARCH',
    undefined,
    undefined,
  ]);
});

test('a meaning that is no name of the table is a mistake', () => {
  // Without `as const` the word would widen to string, and the compiler would not point to the
  // misspelling.
  const misspelt = {...radio, meanings: {RADIO_AUTOSEARCH: 'SERCH'} as const};
  // @ts-expect-error There is no SERCH.
  expect(createCodes(misspelt, [])).toEqual(radio.codes);
});
