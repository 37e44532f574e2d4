export type {BleState} from './adapter-state';
export type {BleConnection} from './connection';
export {BODY_COMPOSITION_SCALE} from './recognise';
export {createSDK, sdk} from './sdk';
export {useBleDevice} from './use-ble-device';
export {useBleState} from './use-ble-state';
export {useNearDevices} from './use-near-devices';
