export * as DeviceModel from './device-model';
export {
  type DeviceWithToken,
  type LocalDevice,
  mapBLEDevicesToLocalDevices,
  mapUsersDevicesToLocalDevices,
} from './local-device';
export {lookAtDeviceList} from './look-at-device-list';
export * from './mutations';
export * from './queries';
export {DEVICES_QUERY_KEYS} from './query-keys';
export {readDeviceListAgain} from './read-device-list-again';
export * as scannedDeviceModel from './scanned-device-model';
export {
  useDevice,
  useDeviceIds,
  useDevices,
  useOwnDevices,
  useScannedDevices,
  useTakenNames,
} from './use-devices';
export {useIsListed} from './use-is-listed';
