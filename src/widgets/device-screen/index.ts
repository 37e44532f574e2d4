export {AwaitedPage} from './awaited-page';
export {DeviceGone, deviceScreen, goneRoutes} from './device-screen';
export {NotRead} from './not-read';
export {type TuyaScreenProps, tuyaScreen} from './tuya-screen';
export {useWayBackWhenLost} from './use-way-back-when-lost';
