export {DeviceScheduleDaySelect} from './device-schedule-day-select';
