export {ShareDeviceUsers} from './ui/share-device-users';
