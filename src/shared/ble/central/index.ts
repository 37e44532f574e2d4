export type {BleState} from './adapter-state';
export type {BleConnection} from './connection';
export {createSDK, sdk} from './sdk';
export {useBleDevice} from './use-ble-device';
export {useBleState} from './use-ble-state';
export {useNearDevices} from './use-near-devices';
