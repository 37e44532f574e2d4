export {flipSchema, parseDeviceSchemaValues, rename, type TuyaSchemaEntry} from './data-points';
export {
  $tuyaDeviceStates,
  cleanState,
  createState,
  endOrder,
  hasReported,
  isReachable,
  isUnreported,
  type KnownTuyaDevice,
  orderValues,
  type TuyaDeviceState,
  type TuyaOrder,
  updateDataPoint,
  updateNetworkStatus,
  updateOnlineStatus,
  useTuyaDeviceState,
} from './device-states';
export {fetchTuyaDevice, useTuyaDevicesGetDetails} from './fetch-tuya-device';
export {useTuyaDeviceListener} from './use-tuya-device-listener';
