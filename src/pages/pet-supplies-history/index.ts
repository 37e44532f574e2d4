export {DeviceHistory} from './device-history';
