export {DeviceNamePage, type DeviceNamePageProps} from './device-name-page';
export {PickOnePage, type PickOnePageProps} from './pick-one-page';
export {StopTimer, type StopTimerProps} from './stop-timer';
