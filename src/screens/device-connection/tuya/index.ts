export {ConnectTuyaDeviceCredentialsScreen} from './connect-tuya-device-credentials-screen';
export {ConnectTuyaDeviceFailedScreen, ConnectTuyaDeviceSuccessScreen} from './outcome-screens';
export {ConnectTuyaDeviceBlePairingScreen, ConnectTuyaDevicePairingScreen} from './pairing-screens';
export {
  ConnectTuyaDeviceBLEInstructionsScreen,
  ConnectTuyaDeviceInstructionsScreen,
  ConnectTuyaDeviceResetScreen,
  ConnectTuyaDeviceTroubleshootScreen,
} from './preparation-screens';
export {ScanningTuyaDeviceListScreen} from './scanning-tuya-device-list-screen';
export {TuyaVerifyEmailConfirmConnector, TuyaVerifyEmailConnector} from './verify-email';
export {
  ConnectSharedDeviceVerifyEmailScreen,
  ConnectTuyaVerifyEmailConfirmScreen,
  ConnectTuyaVerifyEmailScreen,
} from './verify-email-screens';
