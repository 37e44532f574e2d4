/*
 * Moves a vacuum cleaner through its statuses: cleaning, paused, on its way to charge, charging
 * and full. Orders arrive in `follow`, after `createTuyaAppliance` has merged them into the state;
 * time arrives in `everyMinute`, whose changes pass through `follow` as well.
 */
import {createTuyaAppliance, type TuyaState} from './tuya-appliance';

const LOW_BATTERY = 15;
const FULL_BATTERY = 100;

const goToCharge = {status: 'goto_charge', switch_go: false, pause: false};

/** It cleans until it is stopped or its battery is low, and charges again. */
export const createVacuumCleaner = (devId: string) =>
  createTuyaAppliance({
    devId,
    productId: 'k2wqm7rexd3ubp9t',
    state: {
      switch_go: false,
      pause: false,
      status: 'charge_done',
      suction: 'normal',
      cistern: 'middle',
      mop_state: 'installed',
      dust_collection_num: 1,
      clean_area: 0,
      clean_time: 0,
      battery_percentage: FULL_BATTERY,
    },
    properties: {
      suction: {type: 'enum', range: ['closed', 'gentle', 'normal', 'strong']},
      cistern: {type: 'enum', range: ['closed', 'low', 'middle', 'high']},
      dust_collection_num: {type: 'value', min: 1, max: 3, step: 1},
      clean_time: {type: 'value', unit: 'min'},
    },
    follow: ({switch_go, pause}, {status}): TuyaState => {
      // The trip home that `everyMinute` starts also carries `switch_go: false`, but the status is
      // already 'goto_charge' by then, so nothing more follows.
      if (switch_go === false) return isOut(status) ? goToCharge : {};
      if (switch_go === true) return {status: 'smart', pause: false, clean_area: 0, clean_time: 0};
      if (pause === true && status === 'smart') return {status: 'paused'};
      return pause === false && status === 'paused' ? {status: 'smart'} : {};
    },
    everyMinute: ({status, clean_area, clean_time, battery_percentage}): TuyaState => {
      const battery = Number(battery_percentage);
      if (status === 'smart') {
        const cleaned = {clean_area: Number(clean_area) + 1, clean_time: Number(clean_time) + 1};
        // At 15 the battery still drops to 14 and the trip starts in the same minute, so a full
        // one lasts 86 minutes.
        return {...cleaned, battery_percentage: battery - 1, ...(battery <= LOW_BATTERY && goToCharge)};
      }
      if (status === 'goto_charge') return {status: 'charging'};
      if (status !== 'charging') return {};
      // 100 is reached in one minute and 'charge_done' is set in the next.
      return battery < FULL_BATTERY ? {battery_percentage: battery + 1} : {status: 'charge_done'};
    },
  });

const isOut = (status: unknown) => status === 'smart' || status === 'paused';
