export {ShareDeviceList} from './ui/share-device-list';
