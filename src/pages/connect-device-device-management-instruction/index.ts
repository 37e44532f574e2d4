export {ConnectDeviceDeviceManagementInstruction} from './ui/connect-device-device-management-instruction';
