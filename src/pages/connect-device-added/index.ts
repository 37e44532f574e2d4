export {ConnectDeviceAdded} from './ui/connect-device-added';
