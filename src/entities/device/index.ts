export * as DeviceModel from './device-model';
export {
  type DeviceWithToken,
  type LocalDevice,
  mapBLEDevicesToLocalDevices,
  mapUsersDevicesToLocalDevices,
} from './local-device';
export * as scannedDeviceModel from './scanned-device-model';
export {useDevice, useDeviceIds, useDevices, useOwnDevices, useScannedDevices} from './use-devices';
