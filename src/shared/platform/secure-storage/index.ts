import {
  ACCESSIBLE,
  getGenericPassword,
  resetGenericPassword,
  setGenericPassword,
} from 'react-native-keychain';
import type {SecureStorage} from './types';

export const secureStorage: SecureStorage = {
  set: async (service, account, secret) => {
    const kept = await setGenericPassword(account, secret, {service, accessible: ACCESSIBLE.ALWAYS});
    if (!kept) throw new Error(`The secret of ${service} was not kept`);
  },
  get: async service => {
    const found = await getGenericPassword({service}).catch(() => false as const);
    return found ? found.password : null;
  },
  remove: async service => void (await resetGenericPassword({service})),
};
