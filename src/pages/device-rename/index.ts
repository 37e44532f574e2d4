export {DeviceRename, type DeviceRenameProps} from './ui/device-rename';
