export type {DeviceInfo} from './device-info';
export {DEFAULT_TUYA_INSTRUCTION, INSTRUCTION_NOT_FOUND, type InstructionStep} from './instructions';
export * from './lookups';
export * from './tables';
