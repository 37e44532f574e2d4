import type {BluetoothCentral, Peripheral} from '@/shared/platform/bluetooth';
import {base64ToBytes, bytesToBase64} from '../base64';
import {createTransactionId} from '../transaction-id';

/** A service or characteristic: its short id, and its name for the error that says that it is missing. */
type Named = readonly [id: number, name: string, need?: 'optional'];

export type GattLayout<Key extends string> = {service: Named; characteristics: Record<Key, Named>};

export type GattSession<Key extends string> = {
  read(key: Key): Promise<Uint8Array>;
  write(key: Key, bytes: Iterable<number>): Promise<void>;
  /** Returns what ends the subscription. `onFail` hears only of failures on a connection that still stands. */
  subscribe(key: Key, onFrame: (frame: Uint8Array) => void, onFail?: (error: Error) => void): () => void;
  /** Ends every subscription. */
  end(): void;
};

/** Opens a service of a connected appliance, or rejects with what is missing. */
export const openGattSession = async <Key extends string>(
  central: Pick<BluetoothCentral, 'cancelTransaction'>,
  peripheral: Peripheral,
  {service, characteristics}: GattLayout<Key>,
): Promise<GattSession<Key>> => {
  const serviceId = toUuid(service);
  await because('Error discovering characteristics.', peripheral.discover());
  demand(service, await peripheral.services());
  const offered = await peripheral.characteristics(serviceId);
  for (const characteristic of Object.values<Named>(characteristics)) demand(characteristic, offered);

  const running = new Set<() => void>();
  return {
    read: async key => base64ToBytes(await peripheral.read(serviceId, toUuid(characteristics[key]))),
    write: (key, bytes) => peripheral.write(serviceId, toUuid(characteristics[key]), bytesToBase64(bytes)),
    subscribe: (key, onFrame, onFail) => {
      const transaction = createTransactionId();
      const end = () => {
        if (running.delete(end)) central.cancelTransaction(transaction);
      };
      running.add(end);
      peripheral.monitor(serviceId, toUuid(characteristics[key]), transaction, async (error, value) => {
        if (!running.has(end)) return;
        const frame = base64ToBytes(value);
        if (frame.length > 0) onFrame(frame);
        if (error && (await peripheral.isConnected().catch(() => false))) onFail?.(error);
      });
      return end;
    },
    end: () => {
      for (const end of [...running]) end();
    },
  };
};

type Take<T> = (frame: Uint8Array) => T | undefined | Promise<T | undefined>;

/** What `take` makes of the first frame that it can use. A subscription that fails rejects with the reason in front. */
export const firstOf = <Key extends string, T>(
  session: GattSession<Key>,
  key: Key,
  reason: string,
  take: Take<T>,
) => {
  let end = () => {};
  const result = new Promise<T>((resolve, reject) => {
    const hear = async (frame: Uint8Array) => {
      const taken = await take(frame);
      if (taken !== undefined) resolve(taken);
    };
    const fail = (error: Error) => reject(withReason(reason, error));
    end = session.subscribe(key, frame => void hear(frame).catch(reject), fail);
  });
  return result.finally(() => end());
};

/** Puts the reason before the failure's own words. */
export const because = async <T>(reason: string, step: Promise<T>) => {
  try {
    return await step;
  } catch (error) {
    throw withReason(reason, error);
  }
};

function withReason(reason: string, error: unknown) {
  return new Error(`${reason} ${error instanceof Error ? error.message : error}`);
}

function demand(named: Named, offered: string[]) {
  const [, name, need] = named;
  if (need !== 'optional' && !offered.includes(toUuid(named))) throw new Error(`Error discovering ${name}.`);
}

function toUuid([id]: Named) {
  return `0000${id.toString(16).padStart(4, '0')}-0000-1000-8000-00805f9b34fb`;
}
