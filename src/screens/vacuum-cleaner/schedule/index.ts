export {DeviceScheduleCreateScreen} from './device-schedule-create-screen';
export {DeviceScheduleDaySelectScreen} from './device-schedule-day-select-screen';
export {DeviceScheduleUpdateScreen} from './device-schedule-update-screen';
