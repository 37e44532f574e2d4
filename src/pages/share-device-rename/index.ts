export {ShareDeviceRename} from './ui/share-device-rename';
