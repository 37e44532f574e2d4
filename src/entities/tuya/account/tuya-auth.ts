import {useUnit} from 'effector-react';
import {blank, flag, number, orElse, record} from '@/shared/lib/shape';
import {createRecordStore} from '@/shared/lib/store';

const tuyaAuth = record({
  isTuyaAuthenticated: orElse(flag, false),
  /** The user's own home, which devices are added to. Who was let into somebody else's may have none. */
  homeId: orElse(number, null),
});

const {$store, update} = createRecordStore(blank(tuyaAuth), {
  session: true,
  persist: '$tuyaAuth',
  shape: tuyaAuth,
});

/** Whether the SDK has signed in for the user. */
export const $tuyaAuth = $store;
export const setTuyaAuthenticated = update.prepend((isTuyaAuthenticated: boolean) => ({isTuyaAuthenticated}));
export const setTuyaHomeId = update.prepend((homeId: number | null) => ({homeId}));

export const useTuyaAuth = () => useUnit($tuyaAuth);
