import {home} from '../home-line';
import type {Network} from './types';

export type * from './types';

export const network: Network = {
  isReachable: () => globalThis.navigator?.onLine ?? null,
  onChange: listener => {
    const report = () => listener(globalThis.navigator?.onLine ?? null);
    globalThis.addEventListener?.('online', report);
    globalThis.addEventListener?.('offline', report);
    report();
    return () => {
      globalThis.removeEventListener?.('online', report);
      globalThis.removeEventListener?.('offline', report);
    };
  },
  wifi: () => home.call('wifi'),
};
