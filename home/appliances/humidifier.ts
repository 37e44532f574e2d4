/*
 * Describes a humidifier to the Tuya appliance, with a full first state and limits for two of its
 * settings. A change may set the stop timer going; each minute counts that timer down and, while
 * the humidifier runs, raises the measured humidity by one until it reaches the humidity that was
 * set.
 */
import {countDown, followStopTimer} from './stop-timer';
import {createTuyaAppliance} from './tuya-appliance';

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
      spray_mode: 'cancel',
      spray_volume: '1',
      level: 'level_2',
      work_mode: '0',
      anion: false,
      heat: false,
      child_lock: false,
      switch_led: true,
      backlight_switch: false,
      sterilization: false,
      air_dry: false,
      humidity_switch: true,
    },
    properties: {
      humidity_set: {type: 'value', min: 30, max: 80, step: 5},
      spray_mode: {type: 'enum', range: ['cancel', 'humidity', 'baby', 'sleep']},
    },
    follow: followStopTimer,
    everyMinute: state => {
      // From the first 38 to the 50 that is set takes twelve minutes. It never falls here, even
      // when the setting is lowered below it.
      const moisture = Number(state.humidity_current);
      // Judged by the state before this minute's countdown.
      const isMoistening = state.switch === true && moisture < Number(state.humidity_set);
      return {...countDown(state), ...(isMoistening && {humidity_current: moisture + 1})};
    },
  });
