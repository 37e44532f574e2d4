export {ConnectDeviceNearList, type NearDevice} from './ui/connect-device-near-list';
