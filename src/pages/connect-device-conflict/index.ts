export {ConnectDeviceConflict} from './ui/connect-device-conflict';
