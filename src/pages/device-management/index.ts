export {DeviceManagement} from './ui/device-management';
