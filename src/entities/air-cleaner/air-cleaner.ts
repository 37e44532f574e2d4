/*
 * Turns an air cleaner's data points into the values that are shown, and commands into the data
 * points to be changed. `tuyaFamily` makes the hook from both. The status is worked out from the
 * same reading as the other values.
 */
import {type TuyaReading, tuyaFamily} from '@/entities/tuya';
import {getPropAny, getPropBoolean, getPropNumber, getPropString} from '@/shared/lib/props';
import type {AirCleanerStatus} from './states';

type Key = keyof typeof airCleanerDataMap.dp;

/** Its keys are the device's own codes. */
export const airCleanerDataMap = {
  dp: {
    switch: 'switch',
    fan_speed_enum: 'fan_speed_enum',
    filter: 'filter',
    uv: 'uv',
    filter_reset: 'filter_reset',
    countdown_set: 'countdown_set',
    countdown_left: 'countdown_left',
    air_quality: 'air_quality',
    fault: 'fault',
  },
};

/**
 * `setFanSpeed` takes a position in this list, from 0 to 3, so the order matters: 2 sends "high".
 */
const fanSpeeds = ['low', 'mid', 'high', 'auto'] as const;

export const readAirCleaner = ({isOnline, values, ids, productId}: TuyaReading<Key>) => {
  // Without a product id the fields fall back to their defaults, while `isRead` and `isLoading`
  // still go by the raw values. So `{switch: true}` with an empty id gives READY and a false
  // `statusSwitch`.
  const known = productId ? values : undefined;
  return {
    status: statusOf({isOnline, values, known}),
    isOnline,
    isLoading: isOnline && !values,
    isDisabled: !isOnline && !values,
    isError: false,
    /** Whether anything is known of it, also while it is out of reach. */
    isRead: Boolean(values),
    dpMapReversed: ids,
    statusSwitch: getPropBoolean(known, 'switch', false),
    statusFanSpeedEnum: String(getPropAny(known, 'fan_speed_enum')),
    /** What is left of the filter, in percent. */
    statusFilter: getPropNumber(known, 'filter', 0),
    statusUv: getPropBoolean(known, 'uv', false),
    statusFilterReset: getPropBoolean(known, 'filter_reset', false),
    statusCountdownSet: getPropString(known, 'countdown_set', 'unknown'),
    /** In minutes. */
    statusCountdownLeft: getPropNumber(known, 'countdown_left', 0),
    statusAirQuality: getPropString(known, 'air_quality', 'unknown'),
    statusFault: getPropNumber(known, 'fault', 0),
  };
};

type Facts = {isOnline: boolean; values?: object; known?: object};

/**
 * The first check that applies wins, so an offline device is NOT_AVAILABLE even if its last values
 * are known.
 */
const statusOf = ({isOnline, values, known}: Facts): AirCleanerStatus => {
  if (!isOnline) return 'NOT_AVAILABLE';
  // Only the presence of the switch counts here: `{uv: true}` is not ready, `{switch: false}` goes
  // on to the next check.
  if (!values || !('switch' in values)) return 'NOT_READY';
  if (!getPropBoolean(known, 'switch', false)) return 'READY';
  // A missing countdown counts as 0 and gives ON; 90 minutes left give DELAY_STOP.
  return getPropNumber(known, 'countdown_left', 0) === 0 ? 'ON' : 'DELAY_STOP';
};

export const useAirCleaner = tuyaFamily({
  dataPoints: airCleanerDataMap.dp,
  derive: readAirCleaner,
  commands: {
    start: () => ({switch: true}),
    stop: () => ({switch: false}),
    setFanSpeed: (index: number) => ({fan_speed_enum: fanSpeeds[index]}),
    setUv: (isOn: boolean) => ({uv: isOn}),
    setFilterReset: () => ({filter_reset: true}),
    setShedule: (choice: string) => ({countdown_set: choice}),
  },
  pauses: {switch: 5500, fan_speed_enum: 3000},
});
