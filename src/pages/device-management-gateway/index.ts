export {DeviceManagementGateway} from './ui/device-management-gateway-page/device-management-gateway';
