import {createEvent} from 'effector';
import {useUnit} from 'effector-react';
import {createAppStore} from '@/shared/lib/store';

const updateSchedule = createEvent<string>();
const resetSchedule = createEvent();

const $deviceSchedule = createAppStore<string | null>(null)
  .on(updateSchedule, (_, loops) => loops)
  .reset(resetSchedule);

/** The weekdays that were chosen last and not saved yet, Sunday first. */
export const deviceScheduleModel = {
  updateSchedule,
  resetSchedule,
  useDeviceSchedule: () => useUnit($deviceSchedule),
};
