export {ConnectWiFiDeviceInstructions} from './ui/connect-wi-fi-device-instructions';
