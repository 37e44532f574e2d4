export {ShareDeviceRoom} from './ui/share-device-room';
