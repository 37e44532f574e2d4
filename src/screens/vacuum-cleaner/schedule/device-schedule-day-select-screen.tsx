/*
 * Lets the user choose the days of a schedule, starting from those in the shared model or, if it
 * has none, from the initial value.
 */
import {
  daySelectInitialValue,
  deviceScheduleModel,
  toMondayFirst,
  toSundayFirst,
} from '@/entities/device-schedule';
import {DeviceScheduleDaySelect} from '@/pages/device-schedule-day-select';
import {useMove} from '@/shared/routes';

/** Leaves the days for the form that opened it. */
export const DeviceScheduleDaySelectScreen = () => {
  const chosen = deviceScheduleModel.useDeviceSchedule() ?? daySelectInitialValue;
  const {back} = useMove();
  const apply = (days: string) => {
    // The page counts from Monday and the model from Sunday, so days are converted on the way in
    // and out.
    deviceScheduleModel.updateSchedule(toSundayFirst(days));
    back();
  };
  return <DeviceScheduleDaySelect defaultValue={toMondayFirst(chosen)} onSubmit={apply} />;
};
