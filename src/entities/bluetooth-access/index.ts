export {$appStateStore, setBlePermissionsNeedFlag, useAppStates} from './app-state-store';
export {getBlePermissionStatus, requestBlePermissions} from './ble-permissions';
