/*
 * Names a gateway's commands for ovens. The program is set by `SetProgram`, where the other
 * families have `SetFullProgram`; `purposeOf` counts both as decisions, so neither waits for room.
 * Without `cloud`, no oven is commanded through it.
 */
import type {RemoteCommands} from './types';

export const ovenCommands: RemoteCommands = {
  gateway: {
    GetFullProgram: 'getProgram',
    SetProgram: 'setProgram',
    Start: 'startProgram',
    Stop: 'stopProgram',
    SetTemperature: 'setTemperature',
    SetisHeating: 'setHeating',
    GetCookingTime: 'getCookingTime',
    SetCookingTime: 'setCookingTime',
    SetDelayedTime: 'setDelayTime',
    SetHeaterPosition: 'setHeaterPosition',
    SetisGrill: 'setGrill',
    SetisConvection: 'setConvection',
    GetisLight: 'getLight',
    SetisLight: 'setLight',
    GetisAutoLight: 'getAutoLight',
    SetisAutoLight: 'setAutoLight',
    SetisSound: 'setSound',
    SetisBlocked: 'setBlock',
  },
};
