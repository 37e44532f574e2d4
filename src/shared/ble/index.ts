// The app loads this at start. Scales and the window robot, which speak in other ways, have `@/shared/ble/gatt`.
export {getDeviceMacAddressAndVersion} from './advertisement';
export {base64ToBytes, bytesToBase64} from './base64';
export {
  type BleState,
  BODY_COMPOSITION_SCALE,
  sdk,
  useBleDevice,
  useBleState,
  useNearDevices,
} from './central';
export {
  type ConnectionState,
  isConnecting,
  useGattConnection,
  useUARTConnect,
  useUartConnection,
} from './connection';
export {
  type Command,
  type CommandConfig,
  createDeviceCommands,
  type FieldConfig,
  type PairToken,
  type Reply,
  type Values,
} from './packets';
export {pairAppliance} from './pairing';
export {makeRandomUUID} from './time-id';
export {useUART} from './uart';
