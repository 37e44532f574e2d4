import {useUnit} from 'effector-react';
import {createRecordStore} from '@/shared/lib/store';

type TuyaConnection = {ssid: string | null; password: string | null; token: string | null};

const initial: TuyaConnection = {ssid: null, password: null, token: null};

const {$store, update, reset} = createRecordStore(initial, {session: true});

/** What an appliance is paired with: the home network, and the token of the user's Tuya home. Kept in memory alone. */
export const useTuyaConnection = () => useUnit($store);
export const updateTuyaConnect = update;
/** For callers of their own: in the app it ends with the session. */
export const resetTuyaConnect = reset;
