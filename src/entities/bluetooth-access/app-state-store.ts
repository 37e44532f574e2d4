import {createEvent} from 'effector';
import {useUnit} from 'effector-react';
import {createAppStore} from '@/shared/lib/store';
import {getBlePermissionStatus} from './ble-permissions';

type AppState = {
  /** Null for the moment in which the phone is asked. */
  needBlePermissions: boolean | null;
};

export const setBlePermissionsNeedFlag = createEvent<boolean>();

export const $appStateStore = createAppStore<AppState>({needBlePermissions: null}).on(
  setBlePermissionsNeedFlag,
  (_, needBlePermissions) => ({needBlePermissions}),
);

export const useAppStates = () => useUnit($appStateStore);

getBlePermissionStatus().then(
  isGranted => setBlePermissionsNeedFlag(!isGranted),
  () => setBlePermissionsNeedFlag(true), // the phone can't tell: the user is asked
);
