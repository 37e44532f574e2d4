export {ConnectWiFiDeviceCredentials} from './ui/connect-wi-fi-device-credentials';
