export {ConnectTuyaDeviceBlePairing} from './ui/connect-tuya-device-ble-pairing';
