export type {LinkState} from './bluetooth-link';
export {type BluetoothAppliance, useBluetoothLink} from './use-bluetooth-link';
export {useUARTConnect} from './use-uart-connect';
