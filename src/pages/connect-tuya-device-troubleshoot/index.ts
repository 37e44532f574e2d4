export {ConnectTuyaDeviceTroubleshoot, type TroubleshootStep} from './ui/connect-tuya-device-troubleshoot';
