/*
 * Names a gateway's commands for coffee makers; without `cloud`, a Wi-Fi model is reached over
 * Bluetooth instead.
 */
import type {RemoteCommands} from './types';

export const coffeeMakerCommands: RemoteCommands = {
  gateway: {
    GetFullProgram: 'getProgram',
    SetFullProgram: 'setProgram',
    Start: 'startProgram',
    Stop: 'stopProgram',
    SetisSound: 'setSound',
    SetisBlocked: 'setBlock',
    SetisAroma: 'setAroma',
    SetCurrentTime: 'setTime',
  },
};
