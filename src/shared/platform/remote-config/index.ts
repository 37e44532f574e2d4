import {fetchAndActivate, getRemoteConfig, getValue} from '@react-native-firebase/remote-config';
import type {RemoteConfig} from './types';

export const remoteConfig: RemoteConfig = {
  fetch: async <T extends object>(defaults: T) => {
    const service = getRemoteConfig();
    await fetchAndActivate(service);
    const delivered = Object.entries(defaults).flatMap(([key, fallback]) => {
      const value = getValue(service, key);
      if (value.getSource() !== 'remote') return [];
      return [[key, typeof fallback === 'boolean' ? value.asBoolean() : value.asString()]];
    });
    return Object.fromEntries(delivered) as Partial<T>;
  },
};
