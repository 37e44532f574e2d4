export {ConnectDeviceList, type ConnectDeviceListProps} from './connect-device-list';
