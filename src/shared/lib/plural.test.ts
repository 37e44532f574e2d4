/*
 * Includes 11, 12, 111 and 112, where the last digit alone would pick the wrong form.
 */
import {getPlural} from './plural';

test.each([
  ['час', [1, 21, 101]],
  ['часа', [2, 3, 4, 22, 104]],
  ['часов', [0, 5, 11, 12, 14, 19, 111, 112]],
])('%s', (word, counts) => {
  for (const count of counts)
    expect([count, getPlural(count, 'час', 'часа', 'часов')]).toEqual([count, word]);
});
