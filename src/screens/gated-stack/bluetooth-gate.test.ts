/*
 * Checks the choice of gate by a table. Each row gives the permission flag and the adapter's
 * state, then the gate expected on a phone and on an emulator.
 */
import type {BleState} from '@/shared/ble';
import {bluetoothGate} from './bluetooth-gate';

test.each<[boolean | null, BleState, string, string]>([
  [null, 'PowerOn', 'notKnownYet', 'notKnownYet'],
  [true, 'Idle', 'permission', 'open'],
  [true, 'PowerOff', 'permission', 'open'],
  [false, 'Idle', 'notKnownYet', 'notKnownYet'],
  [false, 'PowerOn', 'open', 'open'],
  [false, 'PowerOff', 'switchedOff', 'open'],
  [false, 'Unauthorized', 'refused', 'open'],
])('needs permissions: %s, adapter %s: %s on a phone, %s on an emulator', (...row) => {
  // The last two columns become gates, in the same order as [false, true] below: phone first, then
  // emulator.
  const [needBlePermissions, adapter, ...gates] = row;
  expect([false, true].map(isEmulator => bluetoothGate({needBlePermissions, adapter, isEmulator}))).toEqual(
    gates,
  );
});
