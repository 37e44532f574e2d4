import {useUnit} from 'effector-react';
import {createRecordStore} from '@/shared/lib/store';

const {$store, update} = createRecordStore<{email?: string; attemptToken?: string}>({}, {session: true});

/** The address that is being verified, from one step of adding an appliance to the next. */
export const $tuyaEmailRegistration = $store;
export const updateTuyaRegistraion = update;
export const useTuyaEmailRegistration = () => useUnit($tuyaEmailRegistration);
