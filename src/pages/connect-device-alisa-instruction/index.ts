export {ConnectDeviceAliceInstruction} from './ui/connect-device-alice-instruction';
