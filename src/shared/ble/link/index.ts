export type {LinkState} from './link';
export {useGattLink} from './use-gatt-link';
export {type BluetoothAppliance, useUARTConnect, useUartLink} from './use-uart-link';
