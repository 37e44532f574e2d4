import {createTuyaAppliance, type TuyaState} from './tuya-appliance';

/** Minutes until it switches itself off, by the choice on its timer: "cancel", "2h" and the like. */
export const minutesOf = (choice: unknown) => (Number.parseInt(String(choice), 10) || 0) * 60;

/** A stop timer that runs down, minute by minute, and switches the appliance off. */
export const countDown = ({countdown_left}: TuyaState): TuyaState => {
  const left = Number(countdown_left) - 1;
  if (left < 0) return {};
  return left > 0 ? {countdown_left: left} : {countdown_left: 0, countdown_set: 'cancel', switch: false};
};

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
    follow: ({countdown_set, filter_reset, switch: isOn}): TuyaState => ({
      ...(countdown_set !== undefined && {countdown_left: minutesOf(countdown_set)}),
      ...(isOn === false && {countdown_set: 'cancel', countdown_left: 0}),
      ...(filter_reset === true && {filter: 100, filter_reset: false, fault: 0}),
    }),
    everyMinute: countDown,
    ...options,
  });
