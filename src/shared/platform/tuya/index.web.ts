import {home} from '../home-line';
import type {TuyaBridge} from './types';

export type * from './types';

export const tuyaBridge: TuyaBridge = {
  call: (module, operation, ...values) =>
    home.call('tuya', module, String(operation), ...values) as ReturnType<TuyaBridge['call']>,
  on: (name, listener) => {
    const remove = home.on('tuyaEvent', (told, event) => told === name && listener(event as never));
    return {remove};
  },
};
