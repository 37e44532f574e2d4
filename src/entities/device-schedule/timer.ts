import {EDateFormat, formatDate} from '@/shared/lib/dates';
import type {PickerItem} from '@/shared/lib/picker-lists';
import type {TuyaTimerRequest, TuyaTimerStatusRequest} from '@/shared/platform/tuya';
import {CHOOSE_DAYS, daySelectInitialValue} from './choices';

type Wish = {
  deviceId: string;
  /** Its hours and minutes count. */
  time: Date;
  /** The value of a repeat choice, or the days themselves. */
  loops: PickerItem['value'];
  /** What `deviceScheduleModel` holds: counts when the choice leaves the days to it. */
  chosenDays?: string | null;
  /** What the timer sets, by data-point id. */
  dps?: TuyaTimerRequest['dps'];
};

/** A new timer, switched on. */
export const buildTimer = ({deviceId, time, loops, chosenDays, dps = {}}: Wish): TuyaTimerRequest => ({
  aliasName: '',
  appPush: false,
  devId: deviceId,
  dps,
  loops: loops === CHOOSE_DAYS ? (chosenDays ?? daySelectInitialValue) : String(loops),
  status: 1,
  taskName: '',
  time: formatDate(time, EDateFormat.HHmm),
  timerDeviceType: 'DEVICE',
});

export const changeTimer = (
  deviceId: string,
  timerId: string,
  timerUpdate: TuyaTimerStatusRequest['timerUpdate'],
): TuyaTimerStatusRequest => ({devId: deviceId, timerDeviceType: 'DEVICE', ids: [timerId], timerUpdate});
