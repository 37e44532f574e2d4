/*
 * Checks which rows the settings offer for a device type, given its protocol, the update toggle
 * and the clock. Each case lists just the rows expected beside renaming and placing, which every
 * device has.
 */
import type {DeviceCategoryEnum, DeviceProtocolEnum} from '@/shared/api';
import {availableSettings} from './available-settings';

type Case = [
  type: DeviceCategoryEnum,
  known: {protocol?: DeviceProtocolEnum; isUpdateOpen?: boolean; hasClock?: boolean},
  rows: string[],
];

// The kettle cases show that an update needs both Wi-Fi and the open toggle, and that a clock
// matters to coffee makers alone.
test.each<Case>([
  ['KETTLE', {protocol: 'BLE', isUpdateOpen: true, hasClock: true}, ['History']],
  ['KETTLE', {protocol: 'WIFI', isUpdateOpen: true}, ['History', 'SoftwareUpdate']],
  ['KETTLE', {protocol: 'WIFI'}, ['History']],
  ['COFFEE', {hasClock: true}, ['History', 'TimeSynchronization']],
  ['COFFEE', {}, ['History']],
  ['VACUUM_CLEANER', {}, ['Schedule']],
  ['AIR_PURIFIER', {}, ['StartTimer', 'StopTimer', 'ResetFilter']],
  ['IRON', {}, []],
])('%s with %j offers %j beside name and room', (type, known, rows) => {
  // Both flags start as false, so a case names only what differs.
  const available = availableSettings({type}, {isUpdateOpen: false, hasClock: false, ...known});
  const offered = Object.entries(available).flatMap(([flag, isOn]) => (isOn ? flag : []));
  // 'History' becomes 'isHistoryAvailable'. The order is compared too, so rows must follow the
  // order of keys in availableSettings.
  expect(offered).toEqual(['Rename', 'Placing', ...rows].map(row => `is${row}Available`));
});
