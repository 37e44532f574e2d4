export {ShareDeviceRename, type ShareDeviceRenameProps} from './ui/share-device-rename';
