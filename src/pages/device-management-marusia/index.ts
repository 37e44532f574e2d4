export {DeviceManagementMarusia} from './ui/device-management-marusia';
