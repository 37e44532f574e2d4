export {ConnectDeviceFailed} from './ui/connect-device-failed';
