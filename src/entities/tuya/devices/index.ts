export {
  fetchHomesSequently,
  getTuyaDevice,
  getTuyaDeviceById,
  getTuyaDeviceList,
} from './get-tuya-device';
export {resetTuyaConnect, updateTuyaConnect, useTuyaConnection} from './tuya-connection';
export {useTuyaDeviceScan} from './use-tuya-device-scan';
export {useTuyaDeleteDevices, useTuyaDevices, useTuyaDevicesNew} from './use-tuya-devices';
