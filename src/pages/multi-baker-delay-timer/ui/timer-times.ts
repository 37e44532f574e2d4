/*
 * Offers delays between 0:00 and 12:00 in steps of five minutes, starting from one hour.
 */
import {getTimeItem, getTimeList} from '@/shared/lib/picker-lists';

export const defaultTimerTime = getTimeItem(1, 0);

export const timerTimeList = getTimeList({
  ...{startHour: 0, startMinute: 0},
  ...{endHour: 12, endMinute: 0},
  stepMinutes: 5,
});
