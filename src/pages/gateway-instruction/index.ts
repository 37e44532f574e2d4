export {GatewayInstruction, type GatewayInstructionProps} from './gateway-instruction';
