export {
  type FoundDevice,
  ScanningDeviceList,
  type ScanningDeviceListProps,
} from './ui/scanning-device-list-page/scanning-device-list';
