export {DeviceButton, type DeviceButtonProps} from './device-button';
export {DeviceButtonRow} from './device-button-row';
