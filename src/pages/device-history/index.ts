export {DeviceHistory, type DeviceHistoryProps} from './ui/device-history';
export {emptyHistoryMap} from './ui/empty-history-map';
