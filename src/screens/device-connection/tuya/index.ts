export {ConnectTuyaDeviceCredentialsScreen} from './connect-tuya-device-credentials-screen';
export {
  ConnectTuyaDeviceBlePairingScreen,
  ConnectTuyaDeviceFailedScreen,
  ConnectTuyaDevicePairingScreen,
  ConnectTuyaDeviceSuccessScreen,
} from './pairing-screens';
export {
  ConnectTuyaDeviceBLEInstructionsScreen,
  ConnectTuyaDeviceInstructionsScreen,
  ConnectTuyaDeviceResetScreen,
  ConnectTuyaDeviceTroubleshootScreen,
} from './preparation-screens';
export {ScanningTuyaDeviceListScreen} from './scanning-tuya-device-list-screen';
export {TuyaVerifyEmailConfirmConnector, TuyaVerifyEmailConnector} from './verify-email';
export {ConnectTuyaVerifyEmailConfirmScreen, ConnectTuyaVerifyEmailScreen} from './verify-email-screens';
