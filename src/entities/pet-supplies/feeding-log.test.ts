/*
 * Checks the words and the times that `readFeedingLog` makes of single log entries.
 */
import {readFeedingLog} from './feeding-log';

// Fault 2 is found by its place in the list of faults, while 9 lies past its end and stays a
// number. Point 40 has no entry, which gives an empty name.
test.each([
  [15, 2, 'Кормление лоток 1\nКоличество порций: 2'],
  [118, 1, 'Кормление лоток 2\nКоличество порций: 1'],
  [12, false, 'Зарядка выключена'],
  [14, 2, 'Ошибка: Низкий заряд батареи'],
  [14, 9, 'Ошибка: 9'],
  [101, 'ac_power_on', 'Сетевое питание включено'],
  [103, 'eco_mode', 'Режим работы: эко'],
  [40, 1, ''],
])('the entry %d with the value %j reads %j', (dpId, value, name) => {
  expect(readFeedingLog({dps: [{dpId, value, timeStr: ''}]})).toEqual([{id: '0', name, date: ''}]);
});

test.each([
  ['2027-01-04 08:05:00', '04.01.2027, 08:05'],
  ['yesterday', 'yesterday'],
])('the time %s is shown as %s', (timeStr, date) => {
  expect(readFeedingLog({dps: [{dpId: 15, value: 1, timeStr}]})).toMatchObject([{date}]);
});
