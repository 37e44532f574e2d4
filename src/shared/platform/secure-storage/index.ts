import {
  ACCESSIBLE,
  getGenericPassword,
  resetGenericPassword,
  setGenericPassword,
} from 'react-native-keychain';
import type {SecureStorage} from './types';

const remove = async (service: string) => void (await resetGenericPassword({service}));

export const secureStorage: SecureStorage = {
  set: async (service, account, secret) => {
    if (!secret) return remove(service); // Android refuses to keep it, and would leave the old one
    const kept = await setGenericPassword(account, secret, {service, accessible: ACCESSIBLE.ALWAYS});
    if (!kept) throw new Error(`The secret of ${service} was not kept`);
  },
  get: async service => {
    const found = await getGenericPassword({service}).catch(() => false as const);
    return found ? found.password : null;
  },
  remove,
};
