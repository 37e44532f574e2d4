export {useSyncTuyaAccountWithUid} from './account';
export {useAirCleaner} from './air-cleaner';
export {fetchTuyaDevice, useTuyaDeviceListener, useTuyaDeviceState} from './device-state';
export {useHumidifier} from './humidifier';
