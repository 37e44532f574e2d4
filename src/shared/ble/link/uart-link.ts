import {createEvent} from 'effector';
import {createAppStore} from '@/shared/lib/store';
import type {Peripheral} from '@/shared/platform/bluetooth';
import type {BleConnection} from '../central';
import type {CommandPacket} from '../packets';
import type {ReadPairToken} from '../pair-token';
import type {Uart} from '../uart';

/**
 * "lost": not found, not connected, or disconnected. "refused": the appliance does not know the token it was shown.
 * "unsupported": it takes no commands.
 */
export type LinkState = 'searching' | 'connecting' | Outcome;

/** How an attempt to connect may end. */
export type Outcome = 'ready' | 'lost' | 'refused' | 'unsupported';

type Address = {macAddress: string; model: string};
type Services = {connection: BleConnection; uartOf: (peripheral: Peripheral) => Uart};

/** The way to one appliance. It is connected only while somebody keeps it, and never connects again by itself. */
export const createUartLink = ({macAddress, model}: Address, {connection, uartOf}: Services) => {
  const changed = createEvent<LinkState>();
  const dropped = createEvent();
  const $state = createAppStore<LinkState>('searching')
    .on(changed, (_, state) => state)
    .on(dropped, state => (state === 'ready' || state === 'unsupported' ? 'lost' : state));
  let keepers = 0;
  let readToken: ReadPairToken = () => [];
  let uart: Uart | undefined;
  let attempt: Promise<Outcome | null> | undefined;

  const tryToConnect = async (isOver: () => boolean): Promise<Outcome> => {
    const peripheral = await connection
      .openConnect(macAddress, model, () => changed('connecting'))
      .catch(() => null);
    if (!peripheral || isOver()) return 'lost';
    uart = uartOf(peripheral);
    uart.$state.updates.watch(state => state === 'gone' && dropped());
    await uart.checked;
    if (uart.$state.getState() === 'absent') return 'unsupported';
    if (uart.$state.getState() === 'authorised' || (await authorise(uart, readToken))) return 'ready';
    if (isOver() || uart.$state.getState() === 'gone') return 'lost';
    await connection.closeConnect(macAddress, model);
    return 'refused';
  };

  return {
    $state,

    /**
     * Tells the outcome to the one who began the attempt. Null for whoever joins it, when nobody keeps the link, or when
     * the last to keep it went before the attempt ended.
     */
    connect: async () => {
      if (attempt) return attempt.then(() => null);
      if (keepers === 0) return null;
      if ($state.getState() === 'ready') return 'ready';
      changed('searching');
      const own: Promise<Outcome | null> = tryToConnect(() => attempt !== own).then(outcome => {
        if (attempt !== own) return null;
        attempt = undefined;
        changed(outcome);
        return outcome;
      });
      attempt = own;
      return own;
    },

    /** Gives the end of the keeping; the last to end it disconnects the appliance. */
    keep: (read = readToken) => {
      readToken = read;
      keepers++;
      return () => {
        if (--keepers > 0) return;
        attempt = undefined;
        changed('searching');
        connection.closeConnect(macAddress, model);
      };
    },

    /** Rejects when the appliance can't be told, or does not answer in time. */
    sendCommand: async <Reply>(command: CommandPacket<Reply>) => {
      if (!uart) throw new Error('The appliance is not connected');
      return uart.sendCommand(command);
    },
  };
};

// A token that can't be read is none, which the appliance would refuse.
const authorise = async (uart: Uart, readToken: ReadPairToken) => {
  try {
    return await uart.auth(await readToken());
  } catch {
    return false;
  }
};
