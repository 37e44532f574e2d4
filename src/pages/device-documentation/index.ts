export {DeviceDocumentation} from './ui/device-documentation';
