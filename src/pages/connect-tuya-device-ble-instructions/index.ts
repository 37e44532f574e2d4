export {ConnectTuyaDeviceBLEInstructions} from './ui/connect-tuya-device-ble-instructions';
