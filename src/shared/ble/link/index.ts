export type {LinkState} from './link';
export {useGattLink} from './use-gatt-link';
export {useUARTConnect, useUartLink} from './use-uart-link';
