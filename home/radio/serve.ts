import {randomUUID} from 'node:crypto';
import type {IncomingMessage, Server} from 'node:http';
import {type BirpcReturn, createBirpc} from 'birpc';
import {WebSocketServer} from 'ws';
import {isFromThisMachine} from '../this-machine';
import type {World} from '../world';
import {createBluetooth} from './bluetooth';
import {createUdp} from './udp';

/** What the home tells a phone by itself. */
export type Phone = Record<string, (...values: unknown[]) => void>;

/** One line a browser page, each with a radio of its own. */
export const serveRadio = (world: World, server: Server) => {
  const lines = new WebSocketServer({
    server,
    path: '/radio',
    verifyClient: ({req}: {req: IncomingMessage}) => isFromThisMachine(req),
  });
  lines.on('connection', socket => {
    socket.on('error', error => console.error('The line broke:', error.message));
    const tell = (event: string, ...values: unknown[]) => void phone.$callEvent(event, ...values);
    const bluetooth = createBluetooth(world, tell);
    const phone: BirpcReturn<Phone, object, false> = createBirpc<Phone, object, false>(
      {...bluetooth.calls, ...createUdp(world, tell).calls, ...phoneCalls(world), ...world.tuya.calls},
      {
        proxify: false,
        post: text => socket.send(text),
        on: read => socket.on('message', data => void answer(read, String(data))),
        // A bare Error would arrive as {}.
        serialize: message =>
          JSON.stringify(message, (_key, value) => (value instanceof Error ? {error: value.message} : value)),
        deserialize: text => JSON.parse(text),
      },
    );
    const stopTelling = world.phone.onTold(tell);
    socket.on('close', () => {
      stopTelling();
      bluetooth.stop();
    });
  });
  const minutes = setInterval(world.tuya.catchUp, 200);
  return {
    stop: () => {
      clearInterval(minutes);
      for (const socket of lines.clients) socket.terminate();
      lines.close();
    },
  };
};

/** What is no message of this protocol is left unanswered; thrown here, it would end the home. */
async function answer(read: (text: string) => unknown, text: string) {
  try {
    await read(text);
  } catch (error) {
    console.error(`Not understood (${error}): ${text.slice(0, 200)}`);
  }
}

function phoneCalls({phone}: World) {
  const {settings} = phone;
  const status = (name: string) => [name, settings.missing.includes(name) ? 'denied' : 'granted'];
  return {
    permissions: (names: string[]) => Object.fromEntries(names.map(status)),
    askPermissions: (names: string[]) => {
      if (settings.answer === 'granted')
        settings.missing = settings.missing.filter(name => !names.includes(name));
      return Object.fromEntries(
        names.map(name => (settings.missing.includes(name) ? [name, settings.answer] : status(name))),
      );
    },
    openSettings: (page: string) => void phone.openedSettings.push(page),
    isLocationOn: () => settings.isLocationOn,
    wifi: () => settings.wifi,
    remoteConfig: () => settings.remoteConfig,
    screenView: (view: Record<string, string>) => void phone.screenViews.push(view),
    pushToken: () => {
      phone.pushToken ??= randomUUID();
      return phone.pushToken;
    },
    deletePushToken: () => {
      phone.pushToken = null;
    },
    ...phone.notifications.calls,
  };
}
