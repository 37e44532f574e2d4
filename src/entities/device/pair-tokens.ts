import type {PairToken} from '@/shared/ble';
import {parseJson} from '@/shared/lib/json';
import {createQueue} from '@/shared/lib/queue';
import {list, number, type Shape, text} from '@/shared/lib/shape';
import {secureStorage} from '@/shared/platform/secure-storage';

const SERVICE = 'PAIR_TOKENS';

/** By device id. */
type Tokens = ReadonlyMap<string, PairToken>;

/** The text that the phone keeps. */
let kept: string | null = null;
let tokens: Tokens | undefined;

// The last change to be asked for holds, and who reads waits for those before.
const inTurn = createQueue();

/** Empty for a device that was paired without one. */
export const readPairToken = (deviceId: string): Promise<PairToken> =>
  inTurn(async () => (await load()).get(deviceId) ?? []);

export const changePairTokens = (change: (tokens: Tokens) => Tokens) =>
  inTurn(async () => {
    tokens = change(await load());
    await keep(tokens).catch(() => undefined); // the next change tries again
  });

const load = async () => {
  if (tokens) return tokens;
  kept = await secureStorage.get(SERVICE);
  tokens = new Map(list(pair)(parseJson(kept ?? '')));
  return tokens;
};

const pair: Shape<[string, PairToken]> = value => {
  const [id, token] = Array.isArray(value) ? [text(value[0]), list(number)(value[1])] : [];
  return id !== undefined && token ? [id, token] : undefined;
};

const keep = async (all: Tokens) => {
  const text = all.size ? JSON.stringify([...all]) : null;
  if (text === kept) return;
  if (text === null) await secureStorage.remove(SERVICE);
  else await secureStorage.set(SERVICE, 'devices', text);
  kept = text;
};
