export {ConnectDeviceRename, type ConnectDeviceRenameProps} from './ui/connect-device-rename';
