/*
 * Two day counters run down at midnight and go back to their full length when their reset is
 * ordered; the other values are only stored.
 */
import {createTuyaAppliance, type TuyaState} from './tuya-appliance';

/** A pet's water fountain. It counts the days until its filter is used up and until it has to be cleaned. */
export const createWaterFountain = (devId: string) =>
  createTuyaAppliance({
    devId,
    productId: 'FOUNTAIN-1',
    state: {
      switch: true,
      led_switch: true,
      smart_mode: false,
      work_mode: 'continuous',
      power_mode: 'strong_power',
      fault: '',
      filter_days: 15,
      pump_time: 6,
      filter_reset: false,
      pump_reset: false,
      filter_life: 30,
      time_clean: 14,
      water_level: 'normal',
    },
    follow: ({filter_reset, pump_reset}, {filter_life, time_clean}): TuyaState => ({
      ...(filter_reset !== undefined && {filter_days: Number(filter_life)}),
      ...(pump_reset !== undefined && {pump_time: Number(time_clean)}),
    }),
    everyMinute: ({filter_days, pump_time}, now): TuyaState => {
      // Only the minute 0:00 counts, so a day is taken off once if each minute is passed exactly
      // once, and not at all if that one is skipped.
      const isMidnight = now.getHours() === 0 && now.getMinutes() === 0;
      if (!isMidnight) return {};
      return {filter_days: dayLess(filter_days), pump_time: dayLess(pump_time)};
    },
  });

/**
 * Stays at 0 once the days are used up.
 */
const dayLess = (days: unknown) => Math.max(0, Number(days) - 1);
