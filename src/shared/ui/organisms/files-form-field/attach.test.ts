/*
 * Checks how picked files join the attached ones under a limit of five.
 */
import {attach} from './attach';

/**
 * Each letter becomes a file with that letter as its `uri`, so 'abc' gives three files.
 */
const files = (uris: string) => [...uris].map(uri => ({uri, name: uri, size: 1, mime: 'image/png'}));

test.each([
  ['follow the attached ones', 'a', 'bc', 'abc'],
  ['stop at the limit', 'abcd', 'efg', 'abcde'],
  ['count towards the limit though they are there already', 'a', 'bacd', 'abcd'],
  ['are cut before the copies go', 'a', 'aaabcd', 'ab'],
])('picked files %s', (_, attached, picked, all) => {
  expect(attach(files(attached), files(picked), 5)).toEqual(files(all));
});
