export {DeviceManagementSberSalut} from './ui/device-management-sber-salut';
