/*
 * Draws each row as a string of five signs, one for each position, and compares it with the
 * expected picture.
 */
import {getMaxTempColorState, getMinTempColorState} from './color-state';

/**
 * With start 1 and end 3 the first row reads `.#++.`: there the end counts as part of the span.
 */
const marks = {primary: '#', secondary: '+', tertiary: '.'};
const positions = [0, 1, 2, 3, 4];

test.each([
  ['an end after the start', 1, 3, '.#++.', '...#.'],
  ['an end before the start', 3, 1, '.++#.', '.#...'],
  ['start and end in one', 2, 2, '..#..', '..#..'],
  ['no start', -1, 2, '+++..', '..#..'],
  ['neither', -1, -1, '.....', '.....'],
])('%s', (_, start, end, first, second) => {
  expect(positions.map(at => marks[getMinTempColorState(start, end, at)]).join('')).toBe(first);
  expect(positions.map(at => marks[getMaxTempColorState(end, at)]).join('')).toBe(second);
});
