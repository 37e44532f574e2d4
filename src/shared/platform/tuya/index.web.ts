import {home} from '../home-line';
import {renameAndroidAnswer} from './kinds-of-phone';
import type {TuyaBridge} from './types';

export type * from './types';

export const tuyaBridge: TuyaBridge = {
  call: async (module, operation, ...values) => {
    const name = String(operation);
    return renameAndroidAnswer(name, await home.call('tuya', module, name, ...values)) as never;
  },
  on: (name, listener) => {
    const remove = home.on('tuyaEvent', (told, event) => told === name && listener(event as never));
    return {remove};
  },
};
