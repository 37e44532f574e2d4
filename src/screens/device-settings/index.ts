export {DeviceSettingsNavigatorConnector} from './device-settings-navigator';
