/*
 * Checks how the two dialects of robots come out as one set of values, and how commands go back in
 * the robot's own terms. Most tests pass a fake reading straight to `readVacuumCleaner`; the last
 * one puts a device in the store and runs the hook, down to the native `send`.
 */
import {act, renderHook} from '@testing-library/react-native';
import {cleanState, createState, TuyaSDK} from '@/entities/tuya';
import type {TuyaDeviceState} from '../tuya/device-state';
import {fakeDevice, fakeReading} from '../tuya/family/fake-reading';
import {vacuumCleanerDataMap} from './products';
import {readVacuumCleaner, useVacuumCleaner} from './vacuum-cleaner';

const SPECIAL = 'h8ftl4ycozn6vea1';
const COMMON = 'k2wqm7rexd3ubp9t';

/**
 * A product the app doesn't know has no table, so it is read with an empty set of keys.
 */
const read = (productId: string, ...[state, known, properties]: Parameters<typeof fakeDevice>) =>
  readVacuumCleaner(
    fakeReading(
      vacuumCleanerDataMap[productId]?.dp ?? ({} as never),
      state,
      {meta: {productId}, ...known},
      properties,
    ),
  );

// An unknown state of a known robot leaves status and words undefined, whereas an unknown product
// counts as still loading. Being offline replaces the status but keeps the last words.
test.each([
  [SPECIAL, {robot_state: 'tocharge'}, {}, 'READY', 'Переход на зарядку'],
  [COMMON, {status: 'goto_charge'}, {}, 'INPROGRESS', 'Переход на зарядку'],
  [SPECIAL, {robot_state: 'fault'}, {}, 'READY', 'Неисправность'],
  [COMMON, {status: 'dancing'}, {}, undefined, undefined],
  [SPECIAL, {robot_state: 'sweep'}, {isOnline: false}, 'NOT_AVAILABLE', 'Сухая уборка'],
  ['unheard-of', {status: 'smart'}, {}, 'unknown', 'Недоступно'],
])('%s says %j with %j: %s, "%s"', (productId, state, known, status, statusLabel) => {
  expect(read(productId, state, known)).toMatchObject({
    status,
    statusLabel,
    isLoading: productId === 'unheard-of',
  });
});

// Time is shown in whole minutes: 125 seconds become 2, while 42 given in minutes stay 42. Without
// a report the time is undefined, but the mop counts as not fitted.
test.each([
  [SPECIAL, {cur_clean_time: 42}, {cur_clean_time: {unit: 'min'}}, {cleanTime: 42}],
  [COMMON, {clean_time: 125}, {clean_time: {unit: 's'}}, {cleanTime: 2}],
  [COMMON, {dust_collection_num: 2}, {}, {cleanTime: undefined, dust_collection_num: '2', mop: false}],
  [SPECIAL, {mop_installed: true}, {}, {mop: true}],
  [COMMON, {mop_state: 'installed'}, {}, {mop: true}],
  [COMMON, {mop_state: 'none'}, {}, {mop: false}],
])('%s with %j and %j shows %j', (productId, state, properties, shown) => {
  expect(read(productId, state, {}, properties)).toMatchObject(shown);
});

// The robot's range decides order and contents, so 'turbo' can still be chosen, only without words
// or icon. Water flow has no range here and gives an empty list.
test('what can be chosen stands in the order of the robot, with words for what the app knows', () => {
  const range = ['max', 'turbo', 'mop'];
  expect(read(SPECIAL, {fan_mode: 'max'}, {}, {fan_mode: {range}}).ranges).toEqual({
    suction: [
      {value: 'max', title: 'Максимальная', icon: 'IconVacuumPower4'},
      {value: 'turbo', title: '', icon: ''},
      {value: 'mop', title: 'Выключено', icon: 'IconVacuumPowerOff'},
    ],
    cistern: [],
  });
});

test.each([
  ['enum', '2'],
  ['value', 2],
])('a robot whose count of passes is of the type %s is sent %j', async (type, sent) => {
  const send = jest.spyOn(TuyaSDK.device, 'send').mockResolvedValue();
  // The data points are numbered in the order given: pause is 1, go is 2, the count of passes is
  // 3. Start therefore sends `{1: false, 2: true}` as one command, lifting the pause along with
  // the order to go.
  const device = fakeDevice(
    {pause_switch: true, power_go: false, dust_collection_num: ''},
    {meta: {productId: SPECIAL}},
    {dust_collection_num: {type}},
  );
  act(() => void createState(device as TuyaDeviceState));
  const {commands} = renderHook(() => useVacuumCleaner({tuyaDeviceId: 'device'})).result.current;
  await act(commands.start);
  await act(() => commands.setDustCollectionNum('2'));
  expect(send.mock.calls.map(([{command}]) => command)).toEqual([{1: false, 2: true}, {3: sent}]);
});

beforeEach(() => jest.useFakeTimers());

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
  act(() => void cleanState());
});
