export {DeviceManagementAlice} from './ui/device-management-alice';
