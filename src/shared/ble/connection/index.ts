export {type ConnectionState, isConnecting} from './appliance-connection';
export {useGattConnection} from './use-gatt-connection';
export {useUARTConnect, useUartConnection} from './use-uart-connection';
