export {DeviceRename} from './ui/device-rename';
