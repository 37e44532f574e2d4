/*
 * Turns what a fountain reports into named fields, and offers the commands that change its
 * settings. A reading passes through `readWaterPetFeeder`, while a command turns its argument into
 * a value for one data point. `tuyaFamily` ties both to the map of data points.
 */
import {type TuyaReading, tuyaFamily} from '@/entities/tuya';
import {statusByPower} from './power-source';

type Key = keyof typeof petWaterFeederDataMap.dp;

export const petWaterFeederDataMap = {
  dp: {
    switch: 'switch',
    led_switch: 'led_switch',
    smart_mode: 'smart_mode',
    work_mode: 'work_mode',
    power_mode: 'power_mode',
    fault: 'fault',
    filter_days: 'filter_days',
    pump_time: 'pump_time',
    filter_reset: 'filter_reset',
    pump_reset: 'pump_reset',
    filter_life: 'filter_life',
    time_clean: 'time_clean',
    water_level: 'water_level',
  },
};

/**
 * The status follows the power source and not `switch`: a fountain that is switched off still
 * shows ON_NETWORK while it reports `strong_power`.
 */
const statusOf = statusByPower({battery_power: 'ON_BATTERY', strong_power: 'ON_NETWORK'});

export type WaterMode = 'continuous' | 'intermittent';

/** While the fountain is out of reach, nothing that it said before is shown. */
export const readWaterPetFeeder = ({isOnline, values}: TuyaReading<Key>) => {
  // An unreachable fountain gives undefined for each reported field, and `isLoading` is true. A
  // screen therefore can't take a missing `ledSwitch` to mean that the light is off.
  const told = isOnline ? values : undefined;
  return {
    isLoading: !told,
    isDisabled: false,
    status: statusOf(told?.power_mode),
    powerState: told?.switch,
    ledSwitch: told?.led_switch,
    smartMode: told?.smart_mode,
    workMode: told?.work_mode,
    powerMode: told?.power_mode,
    fault: told?.fault,
    /** Days until the filter has to be replaced, of `filterLife`. */
    filterDays: told?.filter_days,
    filterLife: told?.filter_life,
    /** Days until the fountain has to be cleaned, of `timeClean`. */
    pumpTime: told?.pump_time,
    timeClean: told?.time_clean,
    filterReset: told?.filter_reset,
    pumpReset: told?.pump_reset,
    waterLevel: told?.water_level,
  };
};

export const useWaterPetFeeder = tuyaFamily({
  dataPoints: petWaterFeederDataMap.dp,
  derive: readWaterPetFeeder,
  commands: {
    switchSet: (isOn: boolean) => ({switch: isOn}),
    ledSwitchSet: (isOn: boolean) => ({led_switch: isOn}),
    smartModeSet: (isOn: boolean) => ({smart_mode: isOn}),
    workModeSet: (mode: WaterMode) => ({work_mode: mode}),
    filterResetSet: (isOn: boolean) => ({filter_reset: isOn}),
    pumpResetSet: (isOn: boolean) => ({pump_reset: isOn}),
    // Sets the whole span that `filterDays` is counted against, not the days that are left.
    filterLifeSet: (days: number) => ({filter_life: days}),
    timeCleanSet: (days: number) => ({time_clean: days}),
  },
});
