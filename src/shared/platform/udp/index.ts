import dgram from 'react-native-udp';
import {wifiRoute} from '../wifi-route';
import type {Udp} from './types';

export type * from './types';

export const udp: Udp = {
  open: (port, {onMessage, onError}) => {
    let isOpen = true;
    const socket = dgram.createSocket({type: 'udp4', reusePort: true});
    const listening = new Promise((done, fail) => {
      socket.once('listening', done);
      socket.once('error', fail);
    });
    listening.catch(() => undefined); // onError tells
    // Closing takes its time, and may fail itself.
    socket.on('message', (bytes, {address}) => isOpen && onMessage(String(bytes), address));
    socket.on('error', error => isOpen && onError(error));
    wifiRoute.take(); // the phone looks for a route when it makes the socket
    socket.bind(port);
    return {
      send: async (text, to) => {
        await listening;
        await new Promise<void>((done, fail) =>
          socket.send(text, undefined, undefined, to.port, to.address, error =>
            error ? fail(error) : done(),
          ),
        );
      },
      close: () => {
        if (!isOpen) return;
        isOpen = false;
        wifiRoute.leave();
        socket.close();
      },
    };
  },
};
