import {countDown, countdowns} from './air-cleaner';
import {createTuyaAppliance, type TuyaState} from './tuya-appliance';

/** It makes the air moister while it runs, until the air is as moist as it was told. */
export const createHumidifier = (devId: string) =>
  createTuyaAppliance({
    devId,
    productId: 'HUMIDIFIER-1',
    state: {
      switch: false,
      humidity_set: 50,
      humidity_current: 38,
      temp_current: 23,
      level_current: 5,
      fault: 0,
      countdown_set: 'cancel',
      countdown_left: 0,
    },
    properties: {humidity_set: {type: 'value', min: 30, max: 80, step: 5}},
    follow: ({countdown_set, switch: isOn}): TuyaState => ({
      ...(countdown_set !== undefined && {countdown_left: countdowns[String(countdown_set)] ?? 0}),
      ...(isOn === false && {countdown_set: 'cancel', countdown_left: 0}),
    }),
    everyMinute: state => {
      const moisture = Number(state.humidity_current);
      const isMoistening = state.switch === true && moisture < Number(state.humidity_set);
      return {...countDown(state), ...(isMoistening && {humidity_current: moisture + 1})};
    },
  });
