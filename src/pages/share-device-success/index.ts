export {ShareDeviceSuccess} from './ui/share-device-success';
