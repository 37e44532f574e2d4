/*
 * Checks which Android permissions are asked for at each API level and what follows a refusal.
 * `phone` replaces the platform's calls by a set of granted names, which `request` fills and
 * `check` reads, so what the user gives shows in the next status.
 */
import * as alerts from '@/shared/platform/alert';
import {deviceInfo} from '@/shared/platform/device';
import {permissions} from '@/shared/platform/permissions';
import {getBlePermissionStatus, requestBlePermissions} from './ble-permissions';

/** A phone of this API level, whose user gives all that is asked for but what is `refused`. */
const phone = (apiLevel: number, refused: string[] = []) => {
  jest.replaceProperty(deviceInfo, 'apiLevel', apiLevel);
  const granted = new Set<string>();
  const status = (name: string) => [name, granted.has(name) ? 'granted' : 'denied'];
  const answer = (names: string[]) => Object.fromEntries(names.map(status));
  jest.spyOn(permissions, 'check').mockImplementation(async names => answer(names));
  const request = jest.spyOn(permissions, 'request').mockImplementation(async names => {
    for (const name of names) if (!refused.includes(name)) granted.add(name);
    return answer(names);
  });
  return {request, showAlert: jest.spyOn(alerts, 'alert').mockImplementation(() => undefined)};
};

afterEach(() => jest.restoreAllMocks());

const FINE = ['fineLocation', 'coarseLocation'];

// The coarse location stands alone up to 25; from 26 it goes along with the fine one, and from 31
// two Bluetooth questions follow, each in its own request.
test.each([
  [25, [['coarseLocation']]],
  [26, [FINE]],
  [30, [FINE]],
  [31, [FINE, ['bluetoothScan'], ['bluetoothConnect']]],
])('Android of API level %i is asked for what it wants, once', async (apiLevel, asked) => {
  const {request, showAlert} = phone(apiLevel);
  expect(await getBlePermissionStatus()).toBe(false);
  expect(await requestBlePermissions()).toBe(true);
  // All is granted by now, so this returns before the loop and adds no request.
  expect(await requestBlePermissions()).toBe(true);
  expect(request.mock.calls.map(([names]) => names)).toEqual(asked);
  expect(showAlert).not.toHaveBeenCalled();
});

test('a refusal does not keep the next question back, and ends with the way to the settings', async () => {
  const {request, showAlert} = phone(31, ['fineLocation']);
  // The coarse location is granted here, yet does not count: at level 31 it is only asked along
  // with the fine one.
  expect(await requestBlePermissions()).toBe(false);
  expect(request).toHaveBeenCalledTimes(3);
  expect(showAlert).toHaveBeenCalledTimes(1);
});
