/*
 * Checks the labels and values of picker options and where the lists begin and end, including
 * steps of zero or below.
 */
import {getTemperatureList, getTimeItem, getTimeList} from './picker-lists';

// Minutes beyond 59 carry over into hours: 0 hours 90 minutes reads as 1 hour 30, while the value
// stays 90.
test.each([
  [0, 0, 'Отсутствует', '0'],
  [0, 45, '45 мин', '45'],
  [1, 0, '1 час', '60'],
  [2, 30, '2 часа 30 мин', '150'],
  [21, 0, '21 час', '1260'],
  [0, 90, '1 час 30 мин', '90'],
])('%p hours %p minutes read %p', (hours, minutes, label, value) => {
  expect(getTimeItem(hours, minutes)).toEqual({label, value});
});

/**
 * Both hours stay 0, so `from` and `to` are plain totals of minutes and may exceed 59.
 */
const times = (from: number, to: number, stepMinutes: number, strictStart?: boolean) =>
  getTimeList({startHour: 0, startMinute: from, endHour: 0, endMinute: to, stepMinutes, strictStart}).map(
    ({value}) => value,
  );

test.each([
  ['ends on the end when the steps meet it', times(0, 10, 5), ['0', '5', '10']],
  ['else ends before it', times(0, 14, 5), ['0', '5', '10']],
  ['can leave the start out', times(60, 120, 30, false), ['90', '120']],
  ['is empty when it ends before its start', times(60, 30, 10), []],
  ['has the first time alone without a step', times(10, 60, 0), ['10']],
  ['has the first time alone with a step backwards', times(10, 60, -5), ['10']],
  ['adds nothing to another one without a step', times(60, 120, 0, false), []],
])('a list of times %s', (_rule, values, expected) => {
  expect(values).toEqual(expected);
});

test('temperatures run from the lowest to the highest', () => {
  const list = getTemperatureList({min: 40, max: 230, step: 5});
  // Both ends count: (230 - 40) / 5 + 1 is 39, and the defaults give 180 - 35 + 1, which is 146.
  expect([list.length, list[0], list.at(-1)?.label]).toEqual([39, {label: '40°', value: '40'}, '230°']);
  expect(getTemperatureList()).toHaveLength(146);
});
