/*
 * Opens a WebSocket endpoint on the home's HTTP server, through which a page calls the radio,
 * phone and platform functions as remote procedures. A connection gets a Bluetooth radio of its
 * own and the platform SDK that belongs to its phone id, while settings and notifications are
 * shared through the world. Events travel the other way through tell. When a socket closes, its
 * listeners and radio are stopped, since the world would otherwise go on telling a page that has
 * gone.
 */
import {randomUUID} from 'node:crypto';
import type {IncomingMessage, Server} from 'node:http';
import {setTimeout} from 'node:timers/promises';
import {type BirpcReturn, createBirpc} from 'birpc';
import {WebSocketServer} from 'ws';
import {isFromThisMachine} from '../this-machine';
import type {World} from '../world';
import {createBluetooth} from './bluetooth';
import {createUdp} from './udp';

/** What the home tells a phone by itself. */
type Phone = Record<string, (...values: unknown[]) => void>;

/** One line a browser page, each with a radio of its own. */
export const serveRadio = (world: World, server: Server) => {
  const lines = new WebSocketServer({
    server,
    path: '/radio',
    verifyClient: ({req}: {req: IncomingMessage}) => isFromThisMachine(req),
  });
  // A first visit brings no cookie. This header and the connection handler then both fall back on
  // the key of the same handshake, and so agree on the id.
  lines.on('headers', (headers, request) => headers.push(`Set-Cookie: phone=${phoneId(request)}; Path=/`));
  lines.on('connection', (socket, request) => {
    // An error event without a listener would be thrown and end the process.
    socket.on('error', error => console.error('The line broke:', error.message));
    // The constant phone is assigned further down, so tell must not run before that; it would
    // throw.
    const tell = (event: string, ...values: unknown[]) => void phone.$callEvent(event, ...values);
    const bluetooth = createBluetooth(world, tell);
    const sdk = world.tuya.sdkOf(phoneId(request));
    const tuya = async (...call: Parameters<typeof sdk.call>) => {
      // The delay is read at each call, so a change to it takes effect on lines that are already
      // open.
      await setTimeout(world.tuya.delay);
      return sdk.call(...call);
    };
    // All functions share one object, so of two with the same name the later group's would win.
    const phone: BirpcReturn<Phone, object, false> = createBirpc<Phone, object, false>(
      {...bluetooth.calls, ...createUdp(world, tell).calls, ...phoneCalls(world), tuya},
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
    const stopTelling = [world.phone.onTold(tell), sdk.onTold(tell)];
    socket.on('close', () => {
      for (const stop of stopTelling) stop();
      bluetooth.stop();
    });
  });
  // One interval serves all lines and lets the platform catch up with the home's clock.
  const minutes = setInterval(world.tuya.catchUp, 200);
  return {
    stop: () => {
      clearInterval(minutes);
      // Terminating a socket sets off its close handler, which stops that line's radio and its
      // intervals.
      for (const socket of lines.clients) socket.terminate();
      lines.close();
    },
  };
};

/** Each browser context is a phone of its own, also when its page is loaded anew. */
const phoneId = ({headers}: IncomingMessage) =>
  /\bphone=([^;]+)/.exec(headers.cookie ?? '')?.[1] ?? headers['sec-websocket-key'] ?? '';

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
    // With the answer "granted" the permissions asked for leave the missing list for good.
    // Otherwise the list stays: a missing one asked for under "blocked" gives "blocked" here, yet
    // "denied" from permissions.
    askPermissions: (names: string[]) => {
      if (settings.answer === 'granted')
        settings.missing = settings.missing.filter(name => !names.includes(name));
      return Object.fromEntries(
        names.map(name => (settings.missing.includes(name) ? [name, settings.answer] : status(name))),
      );
    },
    // Here void keeps the array's new length from being sent back as a result.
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
