/*
 * Checks what status and values the reader makes of given device states, online and offline.
 */
import {fakeReading} from '../tuya/family/fake-reading';
import {airCleanerDataMap, readAirCleaner} from './air-cleaner';

/**
 * The data point codes are fixed here, and the type drops that first parameter of `fakeReading`
 * from the list.
 */
const read = (...device: Parameters<typeof fakeReading> extends [unknown, ...infer D] ? D : never) =>
  readAirCleaner(fakeReading(airCleanerDataMap.dp, ...device));

// The rows follow the order of the checks: out of reach, no switch known, off, then the countdown.
// A countdown does not count while the switch is off.
test.each([
  ['NOT_AVAILABLE', {switch: true}, {isNetworkStatus: false}],
  ['NOT_AVAILABLE', {switch: true}, {isOnline: undefined}],
  ['NOT_READY', {}, {state: undefined}],
  ['NOT_READY', {uv: true}, {}],
  ['READY', {switch: false, countdown_left: 90}, {}],
  ['READY', {switch: true}, {meta: {productId: ''}}],
  ['DELAY_STOP', {switch: true, countdown_left: 90}, {}],
  ['ON', {switch: true, countdown_left: 0}, {}],
])('an air cleaner is %s with %j and %j', (status, state, known) => {
  expect(read(state, known).status).toBe(status);
});

test('an air cleaner that went offline still shows what it said last', () => {
  expect(read({filter: 80, air_quality: 'severe'}, {isOnline: false})).toMatchObject({
    isOnline: false,
    isLoading: false,
    statusFilter: 80,
    statusAirQuality: 'severe',
    statusCountdownSet: 'unknown',
  });
});
