export {ConnectWiFiDeviceSuccessScreen} from './connect-wi-fi-device-success-screen';
export {ConnectWiFiDeviceCredentialsScreen, ConnectWiFiDeviceInstructionsScreen} from './preparation-screens';
export {ScanningWiFiDeviceScreen} from './scanning-wi-fi-device-screen';
