import {type BirpcReturn, createBirpc} from 'birpc';
import {config} from '@/shared/config';
import type {HomeCalls, HomeEvents} from './types';

type Line = BirpcReturn<HomeCalls, HomeEvents, false>;
type Listeners = {[K in keyof HomeEvents]: Set<HomeEvents[K]>};

const RETRY_MS = 1000;

const listeners: Listeners = {
  adapterStateChanged: new Set(),
  advertised: new Set(),
  disconnected: new Set(),
  notified: new Set(),
  monitorFailed: new Set(),
  scanFailed: new Set(),
  locationChanged: new Set(),
  linkOpened: new Set(),
  smsReceived: new Set(),
  messageReceived: new Set(),
  messagePressed: new Set(),
  notificationEvent: new Set(),
  datagramReceived: new Set(),
  tuyaEvent: new Set(),
  reached: new Set(),
  lost: new Set(),
};

let line: Promise<Line> | undefined;
let retry: ReturnType<typeof setTimeout> | undefined;
/** Since a first line has ended, or failed. */
let isHomeInDoubt = false;

/**
 * The browser's line to the home, which plays the phone's radio and settings. Only the browser's half of a
 * phone service uses it. A home that goes away fails the calls under way; the line is laid again by itself.
 */
export const home = {
  call: async <K extends keyof HomeCalls>(name: K, ...values: Parameters<HomeCalls[K]>) => {
    return (await lay()).$call(name, ...values);
  },
  on: <K extends keyof HomeEvents>(name: K, listener: HomeEvents[K]) => {
    listeners[name].add(listener);
    lay();
    return () => void listeners[name].delete(listener);
  },
};

const tell = <K extends keyof HomeEvents>(name: K, ...values: Parameters<HomeEvents[K]>) => {
  for (const listener of listeners[name])
    (listener as (...values: Parameters<HomeEvents[K]>) => void)(...values);
};

const hears = Object.fromEntries(
  Object.keys(listeners).map(name => [name, (...values: never) => tell(name as keyof HomeEvents, ...values)]),
) as HomeEvents;

function lay() {
  line ??= isHomeInDoubt ? find().then(connect) : connect();
  line.catch(() => undefined); // it is laid again while anybody listens
  return line;
}

/** After a line that failed, Firefox holds back the next ones, each time for longer: none is tried while the home is away. */
async function find() {
  try {
    await fetch(`${config.home}/web/policy`, {method: 'HEAD', mode: 'no-cors'}); // any of its pages would do
  } catch (cause) {
    line = undefined;
    layLater();
    throw new Error('The home does not answer', {cause});
  }
}

function layLater() {
  clearTimeout(retry);
  if (Object.values(listeners).some(set => set.size > 0)) retry = setTimeout(lay, RETRY_MS);
}

function connect() {
  return new Promise<Line>((done, fail) => {
    let isLaid = false;
    const socket = new WebSocket(`${config.home?.replace('http', 'ws')}/radio`);
    socket.onclose = () => {
      line = undefined;
      isHomeInDoubt = true;
      fail(new Error('The home does not answer'));
      rpc.$close(new Error('The home has gone'));
      if (isLaid) tell('lost');
      layLater();
    };
    const rpc = createBirpc<HomeCalls, HomeEvents, false>(hears, {
      proxify: false,
      post: text => socket.send(text),
      on: read => socket.addEventListener('message', event => read(event.data)),
      serialize: JSON.stringify,
      deserialize: text => JSON.parse(text, revive),
      timeout: 20_000,
    });
    socket.onopen = () => {
      isLaid = true;
      done(rpc);
      tell('reached');
    };
  });
}

// The home sends an error as {error: message}: plain JSON would lose it.
function revive(_key: string, value: unknown) {
  const isError = typeof value === 'object' && value !== null && 'error' in value;
  return isError ? new Error(String(value.error)) : value;
}
