export {DeviceHeaderTitle, useDeviceHeaderTitle} from './device-header-title';
export {DeviceSettingsButton} from './device-settings-button';
