export {DeviceButton, type DeviceButtonProps} from './device-button';
