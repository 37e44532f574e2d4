/*
 * Ties the multicooker's commands to a gateway's names and to the cloud's requests. A gateway gets
 * the values as the page gave them, while most orders here reshape them for the cloud, which has
 * other field names and one value for a time. The radio's commands have names for a gateway only.
 */
import {
  readState,
  setCookParameters,
  setOtherParameters,
  startCook,
  stopCook,
} from '@/entities/wifi-commands';
import {joinTime} from '@/shared/lib/time';
import type {RemoteCommands} from './types';

type OfDevice = {userDeviceId: string};

/**
 * A value that is left out reaches `setCookParameters` as undefined.
 */
type Program = OfDevice & {
  program?: number;
  temperature?: number;
  timeHours?: number;
  timeMinutes?: number;
  delayedHours?: number;
  delayedMinutes?: number;
  isHeating?: boolean;
};

export const multicookerCommands: RemoteCommands = {
  gateway: {
    GetFullProgram: 'getProgram',
    SetFullProgram: 'setProgram',
    Start: 'startProgram',
    Stop: 'stopProgram',
    GetisSound: 'getSound',
    SetisSound: 'setSound',
    SetisBlocked: 'setBlock',
    GetFullRadio: 'getRadio',
    StopRadio: 'stopRadio',
    SetRadioVolume: 'setVolume',
    GetSavedFrequency: 'getSavedFrequency',
    SaveRadioStation: 'saveRadioStation',
    StartRadiowithRadioFrequency: 'startRadioFrequency',
    StartRadiowithRadioStation: 'startRadioStation',
    StartRadioAutoSearch: 'startAutoSearch',
    StopRadioAutoSearch: 'stopAutoSearch',
  },
  cloud: {
    reads: {GetFullProgram: readState},
    orders: {
      /** What it is not told stays as it is. */
      SetFullProgram: ({userDeviceId, ...program}: Program) =>
        setCookParameters({
          userDeviceId,
          programId: program.program,
          autoWarming: program.isHeating,
          cookTemperature: program.temperature,
          cookTime: minutesOf(program.timeHours, program.timeMinutes),
          delayTime: minutesOf(program.delayedHours, program.delayedMinutes),
        }),
      Start: startCook,
      Stop: stopCook,
      // The cloud takes the opposite of the page's value: `isSound` true goes out as `mute` false.
      SetisSound: ({userDeviceId, isSound}: OfDevice & {isSound: boolean}) =>
        setOtherParameters({userDeviceId, mute: !isSound}),
      SetisBlocked: ({userDeviceId, isBlocked}: OfDevice & {isBlocked: boolean}) =>
        setOtherParameters({userDeviceId, lock: isBlocked}),
    },
  },
};

/**
 * Needs both parts: 1 hour without minutes gives undefined, so no half-known time is sent, while 0
 * hours and 0 minutes still count as given.
 */
const minutesOf = (hours?: number, minutes?: number) =>
  hours === undefined || minutes === undefined ? undefined : joinTime({hours, minutes});
