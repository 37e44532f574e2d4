export {DeviceCard, type DeviceCardProps} from './device-card';
