import {createDomain, createStore} from 'effector';
import {keyValue} from '@/shared/platform/key-value';
import {parseJson} from '../json';
import {list, text} from '../shape';

/** The stores whose data belongs to the signed-in user. */
export const sessionDomain = createDomain('session');

export const resetSessionDomainStores = sessionDomain.createEvent();

sessionDomain.onCreateStore($store => $store.reset(resetSessionDomainStores));

/** Signing out begins the next one. What was asked in one session is never stored in another. */
export const $sessionNumber = createStore(1).on(resetSessionDomainStores, number => number + 1);

/** The session of this moment, for whoever asks after a wait whether it is over. */
export const thisSession = () => {
  const session = $sessionNumber.getState();
  return {isOver: () => session !== $sessionNumber.getState()};
};

const KEYS = 'sessionKeys';

const readKeys = () => list(text)(parseJson(keyValue.get(KEYS) ?? '')) ?? [];

const inUse = new Set<string>();

/**
 * A store begins with its first use, and may not have been used since the app started. What it kept goes with the
 * session all the same.
 */
export const endWithSession = (key: string) => {
  inUse.add(key);
  const keys = readKeys();
  if (!keys.includes(key)) keyValue.set(KEYS, JSON.stringify([...keys, key]));
};

resetSessionDomainStores.watch(() => {
  for (const key of readKeys()) if (!inUse.has(key)) keyValue.remove(key);
});
