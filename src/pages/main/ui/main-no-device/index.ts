export {MainNoDevice, type MainNoDeviceProps} from './main-no-device';
