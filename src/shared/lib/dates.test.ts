/*
 * Pins the Russian date texts, the choice between today, yesterday and a full date, and the
 * reckoning of age.
 */
import {calculateAge, EDateFormat, formatDate, getReadableDate} from './dates';

// The clock stands at noon on 10 March 2024, months being counted from 0; "Сегодня", "Вчера" and
// the ages depend on it.
beforeEach(() => jest.useFakeTimers({now: new Date(2024, 2, 10, 12)}));
afterEach(() => jest.useRealTimers());

test.each([
  [EDateFormat.ddMonth, '05 марта'],
  [EDateFormat.MMMMyyyy, 'март 2024'],
  [EDateFormat.d, 'вт'],
  [EDateFormat.eeee, 'вторник'],
  [EDateFormat.Hmm, '9:07'],
])('the pattern %p gives %p', (pattern, text) => {
  expect(formatDate(new Date(2024, 2, 5, 9, 7), pattern)).toBe(text);
});

test('a text with a day alone means that day on the phone', () => {
  // `parseISO` takes a day alone as local midnight, where `new Date` would take it as UTC and
  // could show another hour or day.
  expect(formatDate('2024-03-05', EDateFormat.ddMonthyyyyHHmm)).toBe('05 марта 2024, 00:00');
});

test.each([
  [new Date(2024, 2, 10, 9, 5), 'Сегодня, 09:05'],
  [new Date(2024, 2, 9, 23, 59), 'Вчера, 23:59'],
  [new Date(2024, 2, 5, 14, 7), '05 марта, 14:07'],
  [new Date(2023, 2, 5, 14, 7), '05 марта 2023, 14:07'],
])('%p is told as %p', (date, text) => {
  expect(getReadableDate(date)).toBe(text);
});

test('a year is only left out where that is asked for', () => {
  expect(getReadableDate(new Date(2023, 2, 5, 14, 7), true)).toBe('05 марта, 14:07');
});

test('somebody is a year older from the birthday on', () => {
  // Born on the 10th, a person turns 40 on the fixed day; born on the 11th, they are still 39.
  expect([10, 11].map(day => calculateAge(new Date(1984, 2, day)))).toEqual([40, 39]);
});
