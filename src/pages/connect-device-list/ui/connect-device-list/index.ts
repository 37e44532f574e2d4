export {ConnectDeviceList} from './connect-device-list';
