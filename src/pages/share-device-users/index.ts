export {ShareDeviceUsers, type ShareDeviceUsersProps} from './ui/share-device-users';
