export {ConnectDeviceListFailed} from './connect-device-list-failed';
