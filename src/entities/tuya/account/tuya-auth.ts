import {useUnit} from 'effector-react';
import {createRecordStore} from '@/shared/lib/store';

type TuyaAuth = {
  isTuyaAuthenticated: boolean;
  /** The home that devices are added to. */
  homeId: number | null;
};

const initial: TuyaAuth = {isTuyaAuthenticated: false, homeId: null};

const {$store, update} = createRecordStore(initial, {session: true, persist: '$tuyaAuth'});

/** Whether the SDK has signed in for the user. */
export const $tuyaAuth = $store;
export const setTuyaAuthenticated = update.prepend((isTuyaAuthenticated: boolean) => ({isTuyaAuthenticated}));
export const setTuyaHomeId = update.prepend((homeId: number | null) => ({homeId}));

export const useTuyaAuth = () => useUnit($tuyaAuth);
