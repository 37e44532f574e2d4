export {ConnectDeviceSuccessWifi} from './ui/connect-device-success-wifi';
