export {ConnectDevicePending} from './ui/connect-device-pending';
