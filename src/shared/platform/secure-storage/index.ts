import {
  ACCESSIBLE,
  getGenericPassword,
  resetGenericPassword,
  setGenericPassword,
} from 'react-native-keychain';
import type {SecureStorage} from './types';

/**
 * By service, what was last asked of the keystore: it takes its time, and each request to the cloud wants three secrets.
 * While one is being kept or deleted, whoever reads it waits for that.
 */
const known = new Map<string, Promise<string | null>>();

/** A missing secret may only have been refused, and one that was not kept leaves the old: both are looked for again. */
const remember = async (service: string, asked: Promise<string | null>) => {
  known.set(service, asked);
  const secret = await asked.catch(() => null);
  if (secret === null && known.get(service) === asked) known.delete(service);
  return asked;
};

/** A busy keystore fails once, and would sign the person out. Where it has no secret it says so, and that is believed. */
const read = async (service: string) => {
  const ask = () => getGenericPassword({service});
  const found = await ask()
    .catch(ask)
    .catch(() => false as const);
  return found ? found.password : null;
};

const keep = async (service: string, account: string, secret: string) => {
  const kept = await setGenericPassword(account, secret, {service, accessible: ACCESSIBLE.ALWAYS});
  if (!kept) throw new Error(`The secret of ${service} was not kept`);
  return secret;
};

const remove = async (service: string) => {
  const removed = resetGenericPassword({service}).then(() => null);
  await remember(service, removed);
};

export const secureStorage: SecureStorage = {
  set: async (service, account, secret) => {
    if (!secret) return remove(service); // Android refuses to keep it, and would leave the old one
    await remember(service, keep(service, account, secret));
  },
  get: service => (known.get(service) ?? remember(service, read(service))).catch(() => read(service)),
  remove,
};
