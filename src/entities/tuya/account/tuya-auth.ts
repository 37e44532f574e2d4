import {useUnit} from 'effector-react';
import {createRecordStore} from '@/shared/lib/store';

export type TuyaAuth = {
  isTuyaAuthenticated: boolean;
  /** The home that devices are added to. */
  homeId: number | null;
};

const initial: TuyaAuth = {isTuyaAuthenticated: false, homeId: null};

export const {$store: $tuyaAuth, update: updateTuyaAuth} = createRecordStore(initial, {
  session: true,
  persist: '$tuyaAuth',
});

export const useTuyaAuth = () => useUnit($tuyaAuth);
