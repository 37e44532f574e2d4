export {DeviceHistory} from './ui/device-history';
export {emptyHistoryMap} from './ui/empty-history-map';
