export {ShareDevicePending} from './ui/share-device-pending';
