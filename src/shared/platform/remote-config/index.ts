import {fetchAndActivate, getRemoteConfig, getValue} from '@react-native-firebase/remote-config';
import type {RemoteConfig} from './types';

/** The service's own half a day would keep a user that long behind a gate that has been lifted. */
const FRESH_MS = 15 * 60_000;

/** A link that opens the app waits for the answer. The service's own limit is a minute. */
const PATIENCE_MS = 10_000;

export const remoteConfig: RemoteConfig = {
  fetch: async <T extends object>(defaults: T) => {
    const service = getRemoteConfig();
    service.settings = {minimumFetchIntervalMillis: FRESH_MS, fetchTimeoutMillis: PATIENCE_MS};
    await fetchAndActivate(service);
    const delivered = Object.entries(defaults).flatMap(([key, fallback]) => {
      const value = getValue(service, key);
      if (value.getSource() !== 'remote') return [];
      return [[key, typeof fallback === 'boolean' ? value.asBoolean() : value.asString()]];
    });
    return Object.fromEntries(delivered) as Partial<T>;
  },
};
