export {DeviceScheduleForm, type DeviceScheduleFormValues} from './ui/device-schedule-form';
