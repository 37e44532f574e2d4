export {GatewayInstruction} from './gateway-instruction';
