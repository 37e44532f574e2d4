export {
  DeviceScheduleForm,
  type DeviceScheduleFormProps,
  type DeviceScheduleFormValues,
} from './ui/device-schedule-form';
