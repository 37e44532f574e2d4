import {home} from '../home-line';
import type {Udp} from './types';

export type * from './types';

export const udp: Udp = {
  open: (port, {onMessage, onError}) => {
    const stopListening = home.on(
      'datagramReceived',
      (at, text, from) => at === port && onMessage(text, from),
    );
    const stopWatching = home.on('lost', () => onError(new Error('The home has gone')));
    return {
      send: (text, {address, port: to}) => home.call('sendDatagram', port, text, address, to),
      close: () => {
        stopListening();
        stopWatching();
      },
    };
  },
};
