export {ConnectTuyaDeviceInstructions} from './ui/connect-tuya-device-instructions';
