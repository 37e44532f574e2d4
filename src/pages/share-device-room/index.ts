export {ShareDeviceRoom, type ShareDeviceRoomProps} from './ui/share-device-room';
