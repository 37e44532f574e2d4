/*
 * Checks how time ranges become one list of picker times, and how settle changes the time and the
 * keep-warm switch at the edges of its temperature limits.
 */
import {getTemperatureItem, getTimeItem} from '@/shared/lib/picker-lists';
import {settle} from './settle';
import {createTimePickerItems} from './time-picker-items';

test('the ranges of a program make one list of times', () => {
  // Both ranges hold 30, yet the list has it once.
  const ranges = [
    {from: 10, to: 30, step: 5},
    {from: 30, to: 90, step: 15},
  ];
  expect(createTimePickerItems(ranges).map(({value}) => Number(value))).toEqual([
    10, 15, 20, 25, 30, 45, 60, 75, 90,
  ]);
  expect(createTimePickerItems([])).toEqual([]);
});

const range = [{from: 5, to: 600, step: 5}];

// Each row gives temperature, minutes and ranges, then the minutes and keep-warm expected: 150
// with a range cuts 180 to 120, while 149 leaves it.
test.each([
  ['80° leave nothing to keep warm', 80, 60, undefined, [60, false]],
  ['81° do', 81, 60, undefined, [60, true]],
  ['great heat is only for two hours', 150, 180, range, [120, true]],
  ['a little less is for longer', 149, 180, range, [180, true]],
  ['where no range is told, it is too', 150, 180, undefined, [180, true]],
])('%s', (_, temperature, minutes, adjustmentRange, expected) => {
  const settings = {
    product: '0',
    temperature: getTemperatureItem(temperature),
    cookingTime: getTimeItem(0, minutes),
    isAutoHeatingEnabled: true,
  };
  const settled = settle(settings, {availableAutoHeating: true, adjustmentRange});
  expect([Number(settled.cookingTime.value), settled.isAutoHeatingEnabled]).toEqual(expected);
});
