/*
 * Checks which weighings become points of the chart and what text stands above it. Items are made
 * by a helper that fills in a whole weighing, so each case names only what matters to it.
 */
import type {AnthropometricsItem} from '@/shared/api';
import {getChartAverage} from './average';
import {extractChartData} from './points';

/**
 * The values are spread last, so a null given in them replaces the default.
 */
const item = (date: string | null, values: Partial<AnthropometricsItem> = {}): AnthropometricsItem => ({
  date,
  averageWeight: 70_000,
  bmi: 22,
  ...values,
});

// 3 June keeps its noon weighing, listed before the one at 08:00. 4 June gets no point: its first
// weighing lacks a BMI, and the whole one at 13:00 doesn't step in. 10 June lies past the end, and
// a null date fits no period.
test('each day has the first weighing that the cloud lists for it, if that one is whole', () => {
  const impedance = {boneMassGrams: 3, fatPercent: 20, muscleMassGrams: 40, waterPercent: 55};
  const items = [
    item('2024-06-09T12:00', {averageWeight: 71_000, impedance}),
    item('2024-06-03T12:00'),
    item('2024-06-03T08:00', {averageWeight: 99_000}),
    item('2024-06-04T12:00', {bmi: null}),
    item('2024-06-04T13:00'),
    item('2024-06-10T00:00'),
    item(null),
  ];
  // Times without a zone are read as local, so the result is the same in any time zone.
  const segment = {
    startDate: '2024-06-03T00:00',
    endDate: '2024-06-09T23:59:59.999',
    period: 'WEEK',
  } as const;
  // toEqual ignores undefined properties, so the first point needn't list its missing body values.
  expect(extractChartData(items, segment)).toEqual([
    {x: 0, weight: 70_000, bmi: 22},
    {x: 6, weight: 71_000, bmi: 22, bone: 3, fat: 20, muscle: 40, water: 55},
  ]);
});

test.each([
  ['WEIGHT', [], 'Нет данных'],
  ['WEIGHT', [{averageWeight: 70_000}, {averageWeight: 71_000}], '70.5 кг'],
  ['WEIGHT', [{averageWeight: 72_000}], '72 кг'],
  ['BMI', [{bmi: 18.4}], 'Недостаток веса'],
  ['BMI', [{bmi: 18.5}], 'Нормальный вес'],
  ['BMI', [{bmi: 24.8}, {bmi: 25}], 'Избыточный вес'],
  ['BMI', [{bmi: 29.9}], 'Критичный вес'],
] as const)('above the chart of %s of %j stands "%s"', (type, items, text) => {
  expect(
    getChartAverage(
      items.map(values => item('2024-06-03', values)),
      type,
    ),
  ).toBe(text);
});
