/*
 * Takes the app on a flight: a spy on `resolvedOptions` names the zone, and the listener that the
 * app gave to `AppState` is called by hand to send it away and bring it back. The test counts
 * reloads, and Bluetooth managers made and destroyed, to see that the connection ends before a
 * reload and can return after a failed one.
 */
import {reloadAppAsync} from 'expo';
import {AppState} from 'react-native';
import {BleManager} from 'react-native-ble-plx';
import {bluetooth} from '../bluetooth';
import {timeZone} from '.';

jest.mock('expo', () => ({reloadAppAsync: jest.fn(async () => undefined)}));
/**
 * Jest lifts the mocks above the imports and lets their factories use outer variables whose names
 * begin with "mock".
 */
const mockCentral = {stopDeviceScan: async () => undefined, destroy: jest.fn(async () => undefined)};
jest.mock('react-native-ble-plx', () => ({BleManager: jest.fn(() => mockCentral), State: {}}));
jest.mock('../device', () => ({deviceInfo: {}}));

test('after a flight the app begins anew, once its work is done, and leaves no appliance connected', async () => {
  jest.useFakeTimers();
  const zone = jest.spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions');
  const isAt = (timeZone: string) => zone.mockReturnValue({timeZone} as Intl.ResolvedDateTimeFormatOptions);
  let hasUnfinishedWork = true;
  isAt('Europe/Moscow');
  timeZone.follow(() => hasUnfinishedWork);
  // `follow` notes the first zone and starts to listen in a timer. Before that has run there is no
  // listener to pick up below.
  jest.runAllTimers();
  const [[, become] = []] = jest.mocked(AppState.addEventListener).mock.calls;
  // Makes the app create its Bluetooth manager, so that there is one to destroy.
  bluetooth.stopScan();
  const comeBack = async () => {
    become?.('background');
    become?.('active');
    await jest.runAllTimersAsync();
    return jest.mocked(reloadAppAsync).mock.calls.length;
  };
  const inMoscow = await comeBack();
  isAt('Asia/Vladivostok');
  const whileAtWork = await comeBack();
  hasUnfinishedWork = false;
  expect(mockCentral.destroy).not.toHaveBeenCalled();
  // The count adds up: 0 in the same zone, 0 in the new one during work, 1 when the work is done.
  expect([inMoscow, whileAtWork, await comeBack()]).toEqual([0, 0, 1]);
  expect(mockCentral.destroy).toHaveBeenCalledTimes(1);
  bluetooth.stopScan(); // a page that is open connects its appliance meanwhile
  expect(BleManager).toHaveBeenCalledTimes(1);
  // The zone still differs from the first, so the next return tries again. As this reload fails,
  // Bluetooth is resumed and the next use creates a second manager.
  jest.mocked(reloadAppAsync).mockRejectedValueOnce(new Error('There is no activity'));
  await comeBack();
  bluetooth.stopScan();
  expect(BleManager).toHaveBeenCalledTimes(2);
});
