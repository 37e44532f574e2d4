export {ConnectTuyaDevicePairing} from './ui/connect-tuya-device-pairing';
