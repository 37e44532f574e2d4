/*
 * Checks the sums between hours, minutes and seconds, past a day and past an hour too.
 */
import {formatSeconds, joinTime, splitTime, sumTime} from './time';

test('hours and minutes join into minutes, with seconds into seconds', () => {
  expect(joinTime({hours: 1, minutes: 30})).toBe(90);
  expect(joinTime({hours: 1, minutes: 30, seconds: 15})).toBe(5415);
  // Zero seconds still count as seconds: 90 * 60 = 5400, not 90.
  expect(joinTime({hours: 1, minutes: 30, seconds: 0})).toBe(5400);
});

test('a duration of more than a day keeps its hours', () => {
  expect(splitTime(1530)).toEqual({hours: 25, minutes: 30});
  // 24 hours and 75 minutes are 1515 minutes, so 25:15.
  expect(sumTime(23, 45, 1, 30)).toEqual([25, 15]);
});

test.each([
  [5, '0:05'],
  [75, '1:15'],
  [600, '10:00'],
  [3605, '0:05'],
])('%p seconds count down as %p', (count, text) => {
  expect(formatSeconds(count)).toBe(text);
});
