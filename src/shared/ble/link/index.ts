export type {LinkState, ReadPairToken} from './bluetooth-link';
export {type BluetoothAppliance, useBluetoothLink} from './use-bluetooth-link';
export {useUARTConnect} from './use-uart-connect';
