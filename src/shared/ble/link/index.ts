export type {LinkState} from './uart-link';
export {useUARTConnect} from './use-uart-connect';
export {type BluetoothAppliance, useUartLink} from './use-uart-link';
