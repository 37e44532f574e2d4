import {execFileSync} from 'node:child_process';
import {getChartSlides} from './period';

/** In a process of its own: the time zone of Jest's can't be changed. */
const script = `
  import {getSegment} from './src/widgets/weight-chart/period';
  import {extractChartData} from './src/widgets/weight-chart/points';
  const answers = JSON.parse(process.argv.at(-1)).map(([zone, period, periodsAgo, now, date]) => {
    process.env.TZ = zone;
    const segment = getSegment(period, periodsAgo, new Date(now));
    const [point] = extractChartData([{date, averageWeight: 70000, bmi: 22}], {...segment, period});
    return [segment.startDate, segment.endDate, point?.x];
  });
  console.log(JSON.stringify(answers));
`;

test('periods and days are those of the phone’s calendar, also where the clocks change', () => {
  const cases = [
    // A weighing in the evening of 2 June is one of 3 June in Moscow.
    ['UTC', 'MONTH', 0, '2024-06-15T12:00Z', '2024-06-02T21:30Z'],
    ['Europe/Moscow', 'MONTH', 0, '2024-06-15T12:00Z', '2024-06-02T21:30Z'],
    // From 31 March a leap year's February is one month back.
    ['UTC', 'MONTH', 1, '2024-03-31T12:00Z', '2024-02-29T12:00Z'],
    // The week that ends with a day of 23 hours.
    ['Europe/Berlin', 'WEEK', 1, '2024-04-03T12:00Z', '2024-03-31T21:30Z'],
    // A month that begins at one o'clock: there was no midnight.
    ['America/Asuncion', 'MONTH', 2, '2023-12-15T12:00Z', '2023-10-01T04:00Z'],
    ['Asia/Tokyo', 'YEAR', 1, '2024-02-29T12:00Z', '2022-12-31T15:00Z'],
  ];
  const answers = execFileSync('node_modules/.bin/tsx', ['-e', script, '--', JSON.stringify(cases)]);
  expect(JSON.parse(answers.toString())).toEqual([
    ['2024-06-01T00:00:00.000Z', '2024-06-30T23:59:59.999Z', 1],
    ['2024-05-31T21:00:00.000Z', '2024-06-30T20:59:59.999Z', 2],
    ['2024-02-01T00:00:00.000Z', '2024-02-29T23:59:59.999Z', 28],
    ['2024-03-24T23:00:00.000Z', '2024-03-31T21:59:59.999Z', 6],
    ['2023-10-01T04:00:00.000Z', '2023-11-01T02:59:59.999Z', 0],
    ['2022-12-31T15:00:00.000Z', '2023-12-31T14:59:59.999Z', 0],
  ]);
});

test.each([
  ['2020-01-01T00:00:00.001Z', [1, 1, 1]],
  ['2020-01-08T00:00:00.001Z', [2, 1, 1]],
  ['2026-12-20T12:00:00Z', [364, 85, 7]],
  ['a clock before the first day', [1, 1, 1], '2007-01-01'],
])('at %s there are %p weeks, months and years', (now, counts, time = now) => {
  const periods = ['WEEK', 'MONTH', 'YEAR'] as const;
  expect(periods.map(period => getChartSlides(period, new Date(time)))).toEqual(counts);
});
