/*
 * Checks the wording of each period, including a week across New Year and a year named after its
 * start. 'DAY' lies outside the type, hence the cast.
 */
import {getPeriodDate, type Period} from './period-date';

test.each([
  ['WEEK', '2024-06-03', '2024-06-09', 'с 3.06 по 9.06'],
  ['WEEK', '2024-12-30', '2025-01-05', 'с 30.12 по 5.01'],
  ['MONTH', '2024-06-01', '2024-06-30', 'Июнь, 2024 г.'],
  ['YEAR', '2024-06-01', '2025-05-31', '2024 г.'],
  ['DAY', '2024-06-01', '2024-06-01', ''],
])('a %s from %s to %s reads "%s"', (period, startDate, endDate, text) =>
  expect(getPeriodDate({startDate, endDate, period: period as Period['period']})).toBe(text),
);
