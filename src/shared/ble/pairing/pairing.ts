import {startPatience} from '@/shared/lib/while-in-front';
import type {Peripheral} from '@/shared/platform/bluetooth';
import {type BleConnection, BODY_COMPOSITION_SCALE} from '../central';
import type {PairToken} from '../packets';
import type {Uart} from '../uart';

type Services = {
  connection: Pick<BleConnection, 'openConnect' | 'closeConnect'>;
  uartOf: (peripheral: Peripheral) => Uart;
  /** The body-composition scale has a way of its own. */
  pairScales: (peripheral: Peripheral) => Promise<PairToken>;
};

type Address = {macAddress: string; model: string};

const SCALES_MS = 30_000;
/** An appliance that hangs up each time will not be paired by trying on. */
const MOST_CONNECTIONS = 3;

/** The connection has gone before the appliance was asked: nothing is decided yet. */
const dropped = Symbol('dropped');

/**
 * Gives an appliance the token by which it knows the account from then on; empty for one that needs none. Null when it
 * can't be had, or whoever wanted it has gone. Never rejects.
 */
export const createPairing = ({connection, uartOf, pairScales}: Services) => {
  const askScales = async (scales: Peripheral) => {
    let endWatch = () => {};
    let endWait = () => {};
    const hangUp = new Promise<typeof dropped>(resolve => {
      endWatch = scales.onDisconnected(() => resolve(dropped));
    });
    const refusal = new Promise<null>(resolve => {
      endWait = startPatience(() => resolve(null), SCALES_MS);
    });
    const token = await Promise.race([pairScales(scales).catch(() => null), hangUp, refusal]);
    endWatch();
    endWait();
    return token;
  };

  const askUart = async (peripheral: Peripheral) => {
    const uart = uartOf(peripheral);
    await uart.checked;
    const state = uart.$state.getState();
    if (state === 'gone') return dropped;
    return state === 'absent' ? [] : uart.pair();
  };

  return async ({macAddress, model}: Address, signal: AbortSignal): Promise<PairToken | null> => {
    const close = () => connection.closeConnect(macAddress, model);
    signal.addEventListener('abort', close);
    for (let connections = 0; connections < MOST_CONNECTIONS && !signal.aborted; connections++) {
      const peripheral = await connection.openConnect(macAddress, model).catch(() => null);
      if (!peripheral) break;
      const token = await (model === BODY_COMPOSITION_SCALE ? askScales(peripheral) : askUart(peripheral));
      if (token === dropped) continue;
      signal.removeEventListener('abort', close);
      // The scale hangs up by itself, once it has kept the token.
      if (model !== BODY_COMPOSITION_SCALE || !token) await close();
      return token;
    }
    return null;
  };
};
