export {
  $tuyaDeviceStates,
  cleanState,
  createState,
  isReachable,
  type KnownTuyaDevice,
  type TuyaDeviceState,
  updateDataPoint,
  updateNetworkStatus,
  updateOnlineStatus,
  useTuyaDeviceState,
} from './device-states';
export {fetchTuyaDevice} from './fetch-tuya-device';
export {sendDataPoints} from './send-data-points';
export {useTuyaDeviceListener} from './use-tuya-device-listener';
