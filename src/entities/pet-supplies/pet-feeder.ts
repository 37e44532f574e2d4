/*
 * Turns what a feeder reports into the fields that screens read, and offers the commands that can
 * be sent to it. The map of data points also gives `Key` its names, so the reader can ask only for
 * points listed there. `usePetFeeder` joins the map, the reader and the commands through
 * `tuyaFamily`.
 */
import {type TuyaReading, tuyaFamily} from '@/entities/tuya';
import {statusByPower} from './power-source';

type Key = keyof typeof petFeederDataMap.dp;

export const petFeederDataMap = {
  dp: {
    power: 'power_state',
    meal_plan: 'meal_plan',
    manual_feed: 'manual_feed',
    manual_feed2: 'manual_feed2',
    feed_report: 'feed_report',
    feed_report2: 'feed_report2',
    factory_reset: 'factory_reset',
    battery_percentage: 'battery_percentage',
    charge_state: 'charge_state',
    fault: 'fault',
    light: 'light',
    mfeed_speech_volume: 'mfeed_speech_volume',
    after_sale_email: 'after_sale_email',
    mode: 'mode',
  },
};

const statusOf = statusByPower({ac_power_off: 'ON_BATTERY', ac_power_on: 'ON_NETWORK'});

/**
 * Faults count here by name alone: a fault told as the number 2 leaves `isError` false, though
 * `fault` still carries it.
 */
const errors: unknown[] = ['food_shortages', 'food_jam', 'ac_power_off'];

/** While the feeder is out of reach, nothing that it said before is shown. */
export const readPetFeeder = ({isOnline, values, ordered}: TuyaReading<Key>) => {
  // Without `told` the status falls back to NOT_AVAILABLE and `isLoading` is true.
  // `isFeedingAwaited` comes from `ordered` instead, so it can hold even while the feeder is out
  // of reach.
  const told = isOnline ? values : undefined;
  return {
    isLoading: !told,
    isDisabled: false,
    isError: errors.includes(told?.fault),
    status: statusOf(told?.power),
    /** It was told to feed, and has not said yet that it does. */
    isFeedingAwaited: 'manual_feed' in ordered || 'manual_feed2' in ordered,
    powerState: told?.power,
    mealPlan: told?.meal_plan,
    manualFeed: told?.manual_feed,
    manualFeed2: told?.manual_feed2,
    feedReport: told?.feed_report,
    feedReport2: told?.feed_report2,
    factoryReset: told?.factory_reset,
    batteryPercentage: told?.battery_percentage,
    chargeState: told?.charge_state,
    fault: told?.fault,
    light: told?.light,
    mfeedspeechvolume: told?.mfeed_speech_volume,
    afterSaleEmail: told?.after_sale_email,
    mode: told?.mode,
  };
};

export const usePetFeeder = tuyaFamily({
  dataPoints: petFeederDataMap.dp,
  derive: readPetFeeder,
  commands: {
    /** See `entities/meal-plan`. */
    mealplan: (text: string) => ({meal_plan: text}),
    // Each tray has a data point of its own; either one, once ordered, turns `isFeedingAwaited`
    // on.
    manualfeedSet: (portions: number) => ({manual_feed: portions}),
    manualfeed2Set: (portions: number) => ({manual_feed2: portions}),
    factoryresetSet: (isOn: boolean) => ({factory_reset: isOn}),
    lightSet: (isOn: boolean) => ({light: isOn}),
    mfeedspeechvolumeSet: (volume: number) => ({mfeed_speech_volume: volume}),
  },
  pauses: {meal_plan: 1000},
});
