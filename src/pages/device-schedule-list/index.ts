export {DeviceScheduleList} from './ui/device-schedule-list';
