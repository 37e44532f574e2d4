import {addEventListener, fetch, refresh} from '@react-native-community/netinfo';
import type {Network} from './types';

export type * from './types';

let reachable: boolean | null = null;

/** Questions after the Wi-Fi. Their answers come to the listeners as well, as if the phone had no other network. */
let asked = 0;

export const network: Network = {
  isReachable: () => reachable,
  onChange: listener =>
    addEventListener(state => {
      if (asked > 0) return;
      reachable = state.isInternetReachable;
      listener(reachable);
    }),
  wifi: async () => {
    asked++;
    const state = await fetch('wifi').finally(() => {
      asked--;
      refresh().catch(() => undefined); // the next change tells
    });
    if (state.type !== 'wifi') throw new Error('The phone is on no Wi-Fi network');
    return {name: state.details.ssid ?? '', frequency: state.details.frequency};
  },
};
