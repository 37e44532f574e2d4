export {ShareDeviceList, type ShareDeviceListProps} from './ui/share-device-list';
