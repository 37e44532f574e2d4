import {home} from '../home-line';
import type {Network} from './types';

export const network: Network = {
  isReachable: () => globalThis.navigator?.onLine ?? null,
  onChange: listener => {
    const report = () => listener(navigator.onLine);
    window.addEventListener('online', report);
    window.addEventListener('offline', report);
    report();
    return () => {
      window.removeEventListener('online', report);
      window.removeEventListener('offline', report);
    };
  },
  wifi: () => home.call('wifi'),
};
