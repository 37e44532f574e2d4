export type {DeviceInfo} from './device-info';
export {INSTRUCTION_NOT_FOUND, type InstructionStep} from './instructions';
export * from './lookups';
export * from './tables';
