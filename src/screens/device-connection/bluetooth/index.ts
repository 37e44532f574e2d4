export {
  ConnectDeviceInstructionsConnector,
  ConnectDeviceInstructionsScreen,
} from './connect-device-instructions-screen';
export {ConnectDeviceNearListScreen} from './connect-device-near-list-screen';
export {ConnectDevicePendingScreen} from './connect-device-pending-screen';
export {nameOfKind} from './found-devices';
export {ScanningDeviceListScreen} from './scanning-device-list-screen';
export {ScanningNotFoundConnector} from './scanning-not-found-connector';
