export {$devicesConfig, updateDevicesConfig} from './config-store';
export type {DeviceInfo} from './device-info';
export {DevicesConfigProvider} from './devices-config-provider';
export {DEFAULT_TUYA_INSTRUCTION, INSTRUCTION_NOT_FOUND, type InstructionStep} from './instructions';
export * from './lookups';
export * from './queries';
export * from './tables';
