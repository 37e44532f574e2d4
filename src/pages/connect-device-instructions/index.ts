export {ConnectDeviceInstructions} from './ui/connect-device-instructions';
