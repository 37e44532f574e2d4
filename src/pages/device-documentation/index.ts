export {DeviceDocumentation, type DeviceDocumentationProps} from './ui/device-documentation';
