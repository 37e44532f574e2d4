export {ConnectTuyaDeviceCredentials} from './ui/connect-tuya-device-credentials';
