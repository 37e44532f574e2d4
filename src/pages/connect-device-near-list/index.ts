export {
  ConnectDeviceNearList,
  type ConnectDeviceNearListProps,
  type NearDevice,
} from './ui/connect-device-near-list';
