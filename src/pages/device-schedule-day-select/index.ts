export {DeviceScheduleDaySelect, type DeviceScheduleDaySelectProps} from './device-schedule-day-select';
