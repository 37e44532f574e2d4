export {
  AuthCommand,
  type CommandPacket,
  CommonResponse,
  createCommand,
  PAIR_TOKEN_SIZE,
  type PairToken,
} from './command';
export {
  type Command,
  type CommandConfig,
  createDeviceCommands,
  type FieldConfig,
  type Reply,
  type Value,
  type Values,
} from './device-commands';
export * from './field';
export {packet, type ValueScheme} from './packet';
