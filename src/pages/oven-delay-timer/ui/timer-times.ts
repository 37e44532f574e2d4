/*
 * Defines the delays on offer, in quarter-hour steps from 0:15 to 23:45, and the preselected one
 * of 1:00.
 */
import {getTimeItem, getTimeList} from '@/shared/lib/picker-lists';

export const defaultTimerTime = getTimeItem(1, 0);

export const timerTimeList = getTimeList({
  ...{startHour: 0, startMinute: 15},
  ...{endHour: 23, endMinute: 45},
  stepMinutes: 15,
});
