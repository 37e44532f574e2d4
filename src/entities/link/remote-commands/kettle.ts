/*
 * Ties the kettle's commands to a gateway's names and to the cloud's requests. `remoteCommandsOf`
 * lays `gatewayByModel` over the common names, so a VT-E420V sends `setProgram420` for
 * `SetFullProgram` and keeps the rest. The cloud has no `Start` here: `StartBoil` or
 * `StartHeating` goes out instead.
 */
import {
  readKettleState,
  setKettleSound,
  setOtherParameters,
  setWarmTemperature,
  startBoil,
  stopKettle,
} from '@/entities/wifi-commands';
import type {RemoteCommands} from './types';

export const kettleCommands: RemoteCommands = {
  gateway: {
    GetFullProgram: 'getProgram',
    SetFullProgram: 'setProgram',
    Start: 'startProgram',
    Stop: 'stopProgram',
    SetisSound: 'setSound',
    SetisBlocked: 'setBlock',
    GetPalettes: 'getPalettes',
    SetPalette: 'setPatelle',
    SavePalette: 'savePalette',
    GetColorScheme: 'getColorScheme',
    SetColorScheme: 'setColorScheme',
    GetNightLightChangeTime: 'getNightLightChangeTime',
    SetNightLightChangeTime: 'setNightLightChangeTime',
  },
  gatewayByModel: {'VT-E420V': {SetFullProgram: 'setProgram420'}},
  cloud: {
    reads: {GetFullProgram: readKettleState},
    orders: {
      StartBoil: startBoil,
      StartHeating: setWarmTemperature,
      Stop: stopKettle,
      SetisSound: setKettleSound,
      // The cloud's request has `lock` for it, in the same sense.
      SetisBlocked: ({userDeviceId, isBlocked}: {userDeviceId: string; isBlocked: boolean}) =>
        setOtherParameters({userDeviceId, lock: isBlocked}),
    },
  },
};
