/*
 * Describes an air cleaner to the Tuya appliance: its first state, the ranges of its settings, and
 * what follows from a change and from a passing minute. The options are spread last, so a product
 * or address given there replaces the default.
 */
import {countDown, followStopTimer} from './stop-timer';
import {createTuyaAppliance, type TuyaState} from './tuya-appliance';

type Options = Partial<Pick<Parameters<typeof createTuyaAppliance>[0], 'productId' | 'mac' | 'accessPoint'>>;

export const createAirCleaner = (devId: string, options?: Options) =>
  createTuyaAppliance({
    devId,
    productId: 'AIR-1',
    state: {
      switch: true,
      fan_speed_enum: 'auto',
      filter: 80,
      uv: false,
      filter_reset: false,
      countdown_set: 'cancel',
      countdown_left: 0,
      air_quality: 'medium',
      fault: 0,
    },
    properties: {
      fan_speed_enum: {type: 'enum', range: ['low', 'mid', 'high', 'auto']},
      countdown_set: {type: 'enum', range: ['cancel', '2h', '4h', '8h']},
    },
    // A filter_reset of true works like a button: the filter is back at 100, the fault is cleared,
    // and the flag falls back to false by itself.
    follow: (changed): TuyaState => ({
      ...followStopTimer(changed),
      ...(changed.filter_reset === true && {filter: 100, filter_reset: false, fault: 0}),
    }),
    everyMinute: countDown,
    ...options,
  });
