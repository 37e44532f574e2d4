export {
  DeviceManagementGateway,
  type DeviceManagementGatewayProps,
} from './ui/device-management-gateway-page/device-management-gateway';
