export {DeviceSettings} from './ui/device-settings';
