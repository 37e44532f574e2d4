export {DeviceHistory, type DeviceHistoryProps} from './device-history';
