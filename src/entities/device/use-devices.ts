import {useStoreMap, useUnit} from 'effector-react';
import {$deviceIds, $devicesStore} from './device-model';
import type {LocalDevice} from './local-device';
import {$scannedDevicesStore} from './scanned-device-model';

/** Null when the account has no such device. Draws again only when this one changes. */
export const useDevice = (id: string) =>
  useStoreMap({
    store: $devicesStore,
    keys: [id],
    fn: (devices, [wanted]) => devices.find(device => device.id === wanted) ?? null,
  });

export const useDevices = () => useUnit($devicesStore);

/** The names that a device can't take, since others have them. */
export const useTakenNames = (isNamed: (device: LocalDevice) => boolean) =>
  useDevices()
    .filter(device => !isNamed(device))
    .map(({name}) => name);

/** For callers of their own: the app's lists compare more than the ids. */
export const useDeviceIds = () => useUnit($deviceIds);

const $ownDevices = $devicesStore.map(devices => devices.filter(({isOwner}) => isOwner));

/** Without those that others share with the account. */
export const useOwnDevices = () => useUnit($ownDevices);

export const useScannedDevices = () => useUnit($scannedDevicesStore);
