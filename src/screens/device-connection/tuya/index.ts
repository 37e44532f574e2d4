export {ConnectTuyaDeviceCredentialsScreen} from './connect-tuya-device-credentials-screen';
export {ConnectTuyaDeviceBlePairingScreen, ConnectTuyaDevicePairingScreen} from './pairing-screens';
export {
  ConnectTuyaDeviceBLEInstructionsScreen,
  ConnectTuyaDeviceInstructionsScreen,
  ConnectTuyaDeviceResetScreen,
  ConnectTuyaDeviceTroubleshootScreen,
} from './preparation-screens';
export {ScanningTuyaDeviceListScreen} from './scanning-tuya-device-list-screen';
export {ConnectTuyaDeviceFailedScreen, ConnectTuyaDeviceSuccessScreen} from './success-and-failure';
export {TuyaVerifyEmailConfirmConnector, TuyaVerifyEmailConnector} from './verify-email';
export {
  ConnectSharedDeviceVerifyEmailScreen,
  ConnectTuyaVerifyEmailConfirmScreen,
  ConnectTuyaVerifyEmailScreen,
} from './verify-email-screens';
