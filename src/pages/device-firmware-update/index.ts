export {DeviceFirmwareUpdate, type DeviceFirmwareUpdateProps} from './ui/device-firmware-update';
