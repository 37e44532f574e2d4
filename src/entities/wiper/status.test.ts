/*
 * Checks which status the page shows: a lost connection outweighs the rest, READY needs both ON
 * and WAITING, and otherwise the device's own status passes through, whatever the program.
 */
import type {WiperProgram, WiperStatus} from '@/shared/ble/gatt';
import {wiperPageStatus} from './status';

test.each<[boolean, WiperStatus, WiperProgram, string]>([
  [true, 'ON', 'WAITING', 'READY'],
  [true, 'ON', 'PAUSE', 'ON'],
  [true, 'ON', 'STOP', 'ON'],
  [true, 'ON', 'LEFT', 'ON'],
  [true, 'POWER_LOSS', 'AUTO_TOP_LTR', 'POWER_LOSS'],
  [true, 'NO_SURFACE', 'WAITING', 'NO_SURFACE'],
  [false, 'NO_SURFACE', 'AUTO_TOP_LTR', 'NOT_AVAILABLE'],
])('connected: %s, %s, %s: the page says %s', (isConnected, deviceStatus, currentProgram, status) => {
  expect(wiperPageStatus({isConnected, deviceStatus, currentProgram})).toBe(status);
});
