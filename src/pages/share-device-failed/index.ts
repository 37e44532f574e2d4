export {ShareDeviceFailed} from './ui/share-device-failed';
