export {DeviceGone, deviceScreen} from './device-screen';
export {type TuyaScreenProps, tuyaScreen} from './tuya-screen';
export {useWayHomeWhenLost} from './use-way-home-when-lost';
