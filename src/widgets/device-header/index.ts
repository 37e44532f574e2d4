export {DeviceHeaderTitle, useDeviceHeaderTitle} from './device-header-title';
export {DeviceSettingsButton} from './device-settings-button';
export {useApplianceNews} from './use-appliance-news';
