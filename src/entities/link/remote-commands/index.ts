export {remoteCommandsOf} from './remote-commands';
export type {CloudCommands, GatewayNames} from './types';
