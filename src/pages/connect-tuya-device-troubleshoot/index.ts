export {ConnectTuyaDeviceTroubleshoot} from './ui/connect-tuya-device-troubleshoot';
