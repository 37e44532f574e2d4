export {DeviceRenameSuccess} from './ui/device-rename-success';
