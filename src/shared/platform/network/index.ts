import {addEventListener, fetch} from '@react-native-community/netinfo';
import type {Network} from './types';

export type * from './types';

let reachable: boolean | null = null;

export const network: Network = {
  isReachable: () => reachable,
  onChange: listener =>
    addEventListener(state => {
      reachable = state.isInternetReachable;
      listener(reachable);
    }),
  wifi: async () => {
    const state = await fetch('wifi');
    if (state.type !== 'wifi') throw new Error('The phone is on no Wi-Fi network');
    return {name: state.details.ssid ?? '', frequency: state.details.frequency};
  },
};
