export {type FoundDevice, ScanningDeviceList} from './ui/scanning-device-list-page/scanning-device-list';
