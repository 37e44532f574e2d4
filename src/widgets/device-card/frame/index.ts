export {DeviceCardFrame, type DeviceCardFrameProps} from './device-card-frame';
export {StatusLine} from './status-line';
