import type {PairToken} from '@/shared/ble';
import {parseJson} from '@/shared/lib/json';
import {secureStorage} from '@/shared/platform/secure-storage';

const SERVICE = 'PAIR_TOKENS';

/** By device id. */
type Tokens = ReadonlyMap<string, PairToken>;

/** The text that the phone keeps. */
let kept: string | null = null;

// Each change waits for the one before, the first of all for what the phone kept: the last to be asked for holds.
let tokens: Promise<Tokens> = secureStorage.get(SERVICE).then(text => {
  kept = text;
  return readTokens(text ?? '');
});

/** Empty for a device that was paired without one. */
export const readPairToken = async (deviceId: string): Promise<PairToken> =>
  (await tokens).get(deviceId) ?? [];

export const changePairTokens = (change: (tokens: Tokens) => Tokens) => {
  tokens = tokens.then(async before => {
    const after = change(before);
    await keep(after).catch(() => undefined); // the next change tries again
    return after;
  });
};

const readTokens = (text: string): Tokens => {
  const pairs = parseJson<[string, PairToken][]>(text);
  return new Map(Array.isArray(pairs) ? pairs.filter(Array.isArray) : []);
};

const keep = async (all: Tokens) => {
  const text = all.size ? JSON.stringify([...all]) : null;
  if (text === kept) return;
  if (text === null) await secureStorage.remove(SERVICE);
  else await secureStorage.set(SERVICE, 'devices', text);
  kept = text;
};
