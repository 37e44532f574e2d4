export {ConnectDeviceNotListed} from './ui/connect-device-not-listed';
