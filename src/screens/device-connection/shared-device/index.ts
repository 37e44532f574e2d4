export {ConnectSharedDevicePendingScreen} from './pending-screen';
export {ConnectSharedDeviceRoomScreen} from './room-screen';
export {
  ConnectSharedDeviceFailedScreen,
  ConnectSharedDeviceRenameScreen,
  ConnectSharedDeviceSuccessScreen,
  ConnectSharedDeviceVerifyEmailConfirmScreen,
  ConnectSharedDeviceVerifyEmailScreen,
} from './screens';
