export {DeviceSettings, type DeviceSettingsProps} from './ui/device-settings';
