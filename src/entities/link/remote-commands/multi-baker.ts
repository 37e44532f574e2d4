/*
 * Names the four commands that a gateway carries out for multibakers.
 */
import type {RemoteCommands} from './types';

export const multiBakerCommands: RemoteCommands = {
  gateway: {
    GetFullProgram: 'getProgram',
    SetFullProgram: 'setProgram',
    Start: 'startProgram',
    Stop: 'stopProgram',
  },
};
