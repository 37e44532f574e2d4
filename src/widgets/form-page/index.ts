export {DeviceNamePage, type DeviceNamePageProps} from './device-name-page';
export {PickOnePage} from './pick-one-page';
export {StopTimer, type StopTimerProps} from './stop-timer';
export {TypeOnePage} from './type-one-page';
