export {ConnectDeviceRename} from './ui/connect-device-rename';
