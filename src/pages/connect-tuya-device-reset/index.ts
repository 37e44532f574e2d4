export {ConnectTuyaDeviceReset} from './ui/connect-tuya-device-reset';
