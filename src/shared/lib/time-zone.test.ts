/*
 * Checks offsets of either sign as text: -210 gives -03:30, not -04:30.
 */
import {getGMTTimeZone} from './time-zone';

test.each([
  [180, 'GMT+03:00'],
  [0, 'GMT+00:00'],
  [-300, 'GMT-05:00'],
  [-210, 'GMT-03:30'],
  [330, 'GMT+05:30'],
])('%p minutes ahead of UTC are %p', (offset, text) => {
  expect(getGMTTimeZone(offset)).toBe(text);
});
