import type {BleState} from '@/shared/ble';

type Phone = {
  /** Null for the moment in which the phone is asked. */
  needBlePermissions: boolean | null;
  adapter: BleState;
  isEmulator: boolean;
};

/** What stands before the screens that use Bluetooth. An emulator has neither a permission to give nor a radio. */
export const bluetoothGate = ({needBlePermissions, adapter, isEmulator}: Phone) => {
  if (needBlePermissions === null) return 'notKnownYet';
  if (needBlePermissions) return isEmulator ? 'open' : 'permission';
  if (adapter === 'Idle') return 'notKnownYet';
  if (adapter === 'PowerOn' || isEmulator) return 'open';
  return adapter === 'Unauthorized' ? 'refused' : 'switchedOff';
};
