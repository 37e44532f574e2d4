import {createEvent} from 'effector';
import {createAppStore} from '@/shared/lib/store';
import type {Peripheral} from '@/shared/platform/bluetooth';
import type {BleConnection} from '../central';

/**
 * "lost": not found, not connected, disconnected, or silent. "refused": the appliance does not know the phone.
 * "unsupported": it does not speak as its kind does.
 */
export type ConnectionState = 'searching' | 'connecting' | ConnectResult;

/** Not yet connected, or not again: the app has just come back to the front. */
export const isConnecting = ({state}: {state: ConnectionState}) =>
  state === 'searching' || state === 'connecting';

/** How an attempt to connect may end. */
export type ConnectResult = 'ready' | 'lost' | 'refused' | 'unsupported';

/**
 * What has to be done on each new connection before the appliance obeys: some want to know the phone. `lose` is for later,
 * when the appliance has fallen silent though the phone still counts it as connected.
 */
export type Greeting = (peripheral: Peripheral, lose: () => void) => Promise<ConnectResult>;

export type Address = {macAddress: string; model: string};

/** How long another is looked for, after one that only had the right name has refused. */
const NEXT_MS = 3000;

/** The connection to one appliance. It lasts only while somebody keeps it, and never comes back by itself. */
export const createApplianceConnection = (
  address: Address,
  {openConnect, closeConnect, passBy}: BleConnection,
) => {
  const {macAddress, model} = address;
  const changed = createEvent<ConnectionState>();
  const dropped = createEvent();
  const $state = createAppStore<ConnectionState>('searching')
    .on(changed, (_, state) => state)
    .on(dropped, state => (state === 'ready' || state === 'unsupported' ? 'lost' : state));
  let keepers = 0;
  let greet: Greeting = async () => 'ready';
  let connected: Peripheral | null = null;
  let attempt: Promise<ConnectResult | null> | undefined;

  const meet = async (peripheral: Peripheral) => {
    const lose = () => {
      endWatch();
      if (connected !== peripheral) return;
      connected = null;
      dropped();
    };
    const endWatch = peripheral.onDisconnected(lose);
    connected = peripheral;
    const result = await greet(peripheral, lose);
    return connected === peripheral ? result : 'lost';
  };

  const tryToConnect = async (isOver: () => boolean, timeout?: number): Promise<ConnectResult> => {
    const onFound = () => changed('connecting');
    const peripheral = await openConnect(macAddress, model, {onFound, timeout}).catch(() => null);
    if (!peripheral || isOver()) return 'lost';
    const result = await meet(peripheral);
    if (isOver() || result === 'ready' || result === 'unsupported') return result;
    await closeConnect(macAddress, model);
    if (isOver() || result === 'lost' || !passBy(address, peripheral)) return result;
    const next = await tryToConnect(isOver, NEXT_MS);
    return next === 'lost' ? 'refused' : next;
  };

  const disconnect = (state: ConnectionState) => {
    attempt = undefined;
    changed(state);
    closeConnect(macAddress, model);
  };

  return {
    $state,
    /** While it is connected. */
    peripheral: () => connected,

    /**
     * Tells the one who began the attempt how it ended. Null for whoever joins it, when nobody keeps the connection, or
     * when the last to keep it went before the attempt ended.
     */
    connect: async () => {
      if (attempt) return attempt.then(() => null);
      if (keepers === 0) return null;
      if ($state.getState() === 'ready') return 'ready';
      changed('searching');
      const own: Promise<ConnectResult | null> = tryToConnect(() => attempt !== own).then(result => {
        if (attempt !== own) return null;
        attempt = undefined;
        changed(result);
        return result;
      });
      attempt = own;
      return own;
    },

    /** Returns what ends the keeping. When the last one has ended it, the appliance is disconnected. */
    keep: (greeting = greet) => {
      greet = greeting;
      keepers++;
      return () => {
        if (--keepers === 0) disconnect('searching');
      };
    },
    /** Disconnects the appliance though somebody keeps the connection. */
    close: () => disconnect('lost'),
  };
};

export type ApplianceConnection = ReturnType<typeof createApplianceConnection>;
