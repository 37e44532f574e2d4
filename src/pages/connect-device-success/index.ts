export {ConnectDeviceSuccess} from './ui/connect-device-success';
