export {DeviceManagement, type DeviceManagementProps} from './ui/device-management';
