export {createUarts, type Uart} from './uart';
export * from './uart-service';
export {uartOf, useUART} from './use-uart';
