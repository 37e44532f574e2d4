/*
 * Gives the multicooker's commands the names that a gateway knows them by, and the cloud's request
 * for its state. A command without a name here can't go through a gateway. `orders` is empty, so
 * the cloud takes none.
 */
import {readState} from '@/entities/wifi-commands';
import type {RemoteCommands} from './types';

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
  cloud: {reads: {GetFullProgram: readState}, orders: {}},
};
