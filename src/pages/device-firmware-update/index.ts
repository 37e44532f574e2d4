export {DeviceFirmwareUpdate} from './ui/device-firmware-update';
