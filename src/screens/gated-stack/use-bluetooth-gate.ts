/*
 * Gathers the permission flag, the adapter's state and whether this is an emulator, and turns them
 * into a gate on each render. The adapter is watched only while the flag is exactly false, so null
 * and true both leave it alone.
 */
import {useEffect, useState} from 'react';
import {useAppStates} from '@/entities/bluetooth-access';
import {useBleState} from '@/shared/ble';
import {deviceInfo} from '@/shared/platform/device';
import {bluetoothGate} from './bluetooth-gate';

export const useBluetoothGate = () => {
  const {needBlePermissions} = useAppStates();
  const {state, startWatch, stopWatch} = useBleState();
  const isEmulator = useIsEmulator();

  // Asking the adapter without the permission would fail.
  const mayWatch = needBlePermissions === false;
  useEffect(() => {
    if (!mayWatch) return;
    startWatch();
    // Runs on unmount and before the effect runs again, so a watch does not outlive the
    // permission.
    return stopWatch;
  }, [mayWatch, startWatch, stopWatch]);

  return bluetoothGate({needBlePermissions, adapter: state, isEmulator});
};

const useIsEmulator = () => {
  // Counts as a phone until the answer comes: with permissions needed, an emulator gets
  // 'permission' first and 'open' afterwards.
  const [isEmulator, setIsEmulator] = useState(false);
  useEffect(() => {
    deviceInfo.isEmulator().then(setIsEmulator, () => undefined); // unanswered: a phone
  }, []);
  return isEmulator;
};
