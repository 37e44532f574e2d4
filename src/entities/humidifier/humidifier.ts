/*
 * Describes a humidifier to the shared tuyaFamily: which device codes stand behind the app's keys,
 * how a reading becomes the fields of a page, and which values each command sets. A reading is
 * cleared first when the device is offline, and the label, gauge and humidity bounds are then
 * derived from what remains. Commands speak in the same keys as the readings, so a product with
 * different data points needs a change in dataPointsOf only.
 */
import {type DataPoints, type TuyaReading, tuyaFamily} from '@/entities/tuya';
import {faultLabels} from './faults';

type Key = keyof typeof humidifierDataMap.dp;

/**
 * The keys are the app's names, the values the device's codes. The humidity setting may stand
 * under either of two codes, which is why humidityBounds and encode below both tell them apart.
 */
export const humidifierDataMap = {
  dp: {
    power: 'switch',
    humset: ['humset', 'humidity_set'],
    humidity_current: 'humidity_current',
    countdown_set: 'countdown_set',
    anion: 'anion',
    child_lock: 'child_lock',
    spray_mode: 'spray_mode',
    work_mode: 'work_mode',
    temp_unit_convert: 'temp_unit_convert',
    temp_current_f: 'temp_current_f',
    fault: 'fault',
    heat: 'heat',
    spray_volume: 'spray_volume',
    backlight_switch: 'backlight_switch',
    temp_current: 'temp_current',
    humidity_switch: 'humidity_switch',
    air_dry: 'air_dry',
    level_current: 'level_current',
    sterilization: 'sterilization',
    switch_led: 'switch_led',
    level: 'level',
  },
};

/** Its front panel has no light, whatever it says. */
const humidifierK480VProductIds = ['u5jdp0mkhr7sqxe3'];

/** Each of these two data points does what the other is named for. */
const humidifierK490VProductIds = ['w3ybe8tnxlq2gko6'];

/**
 * Later spreads win over the common map, and a false condition spreads nothing. An empty list
 * leaves a key with no code at all, so its value drops out of the reading.
 */
export const dataPointsOf = (productId: string): DataPoints<Key> => ({
  ...humidifierDataMap.dp,
  ...(humidifierK480VProductIds.includes(productId) && {backlight_switch: []}),
  ...(humidifierK490VProductIds.includes(productId) && {anion: 'sterilization', sterilization: 'anion'}),
});

/** The steps of the water gauge, in percent. */
const WATER_LEVELS: Record<number, number> = {1: 15, 2: 30, 3: 45, 4: 60, 5: 75, 6: 90, 7: 100};

/** While the humidifier is out of reach, nothing that it said before is shown. */
export const readHumidifier = (reading: TuyaReading<Key>) => {
  const {isOnline, values: told, dpMap, schema, productId} = reading;
  const state = isOnline ? (told as Told | undefined) : undefined;
  // Loading goes by what was told, not by the cleared state: a humidifier that was read and then
  // went offline is unavailable, not loading. A missing gauge step is looked up as 0, which the
  // table lacks, so the percentage is undefined.
  return {
    isLoading: !told,
    isOnline,
    state,
    statusLabel: labelOf({isOnline, state, hasFault: 'fault' in dpMap}),
    stateFault: state?.fault,
    countdown_set: state?.countdown_set,
    ...humidityBounds(reading),
    humidity_current: state?.humidity_current,
    temp_current: state?.temp_current,
    water_level_current: WATER_LEVELS[state?.level_current ?? 0],
    isWorked: state?.power,
    propertyProgramm: schema?.find(({code}) => code === 'spray_mode')?.property ?? {type: ''},
    productId,
  };
};

/** The values that the app looks at itself. */
type Told = {
  /**
   * The fields go by the keys of the data map, not by the device's codes: the code "switch"
   * arrives here as power.
   */
  power?: boolean;
  /**
   * 0 means no fault; only 1 to 4 have a label.
   */
  fault?: number;
  countdown_set?: string;
  temp_current?: number;
  humidity_current?: number;
  /**
   * A step from 1 to 7, not a percentage.
   */
  level_current?: number;
};

/**
 * The order decides: first whether there is a state at all, then a known fault, and only then
 * whether it runs. A humidifier that is on with fault 1 therefore says that it has no water, not
 * that it moistens.
 */
const labelOf = ({isOnline, state, hasFault}: {isOnline: boolean; state?: Told; hasFault: boolean}) => {
  if (!state) return isOnline ? 'Не готов к работе' : 'Устройство недоступно';
  const fault = faultLabels[state.fault ?? 0];
  if (fault) return fault;
  // A model without a fault data point counts as sound. One that has it must report exactly 0, so
  // an unknown code or a fault not yet told gives an empty label.
  const isSound = !hasFault || state.fault === 0;
  if (!isSound || typeof state.power !== 'boolean') return '';
  return state.power ? 'Увлажняет' : 'Готов к работе';
};

/** Between which percentages a humidity can be set. */
const humidityBounds = ({dpMap, schema}: Pick<TuyaReading<Key>, 'dpMap' | 'schema'>) => {
  const propertyOf = (wanted: string) => schema?.find(({code}) => code === wanted)?.property;
  // The first value of the list switches the regulation off.
  const [, ...values] = (dpMap.humset && propertyOf('humset')?.range) || [];
  // Without this property both are undefined, and the pair fails the check below.
  const {min, max} = propertyOf('humidity_set') ?? {};
  const bounds = [
    [Number(values[0]), Number(values.at(-1))],
    [min, max],
  ];
  // The first pair of two finite numbers wins, the list before min and max. An empty list gives
  // NaN twice and is passed over. The defaults apply only when no pair is left, so a bound from
  // the device is never mixed with a default one.
  const [minHumidity = 40, maxHumidity = 80] = bounds.find(pair => pair.every(Number.isFinite)) ?? [];
  return {minHumidity, maxHumidity};
};

export const useHumidifier = tuyaFamily({
  dataPoints: dataPointsOf,
  derive: readHumidifier,
  commands: {
    start: () => ({power: true}),
    stop: () => ({power: false}),
    anion: (isOn: boolean) => ({anion: isOn}),
    heat: (isOn: boolean) => ({heat: isOn}),
    // Takes the mode as a string, the form in which readLight gives the mode for each of its
    // switches.
    light: (mode: string) => ({work_mode: mode}),
    block: (isOn: boolean) => ({child_lock: isOn}),
    sprayvolume: (intensity: string) => ({spray_volume: intensity}),
    // The percentage is a number here. The encode rule turns it into a string for the code humset,
    // whose range is a list of strings, and leaves it a number for humidity_set.
    humset: (percent: number) => ({humset: percent}),
    spraymode: (program: string) => ({spray_mode: program}),
    setShedule: (choice: string) => ({countdown_set: choice}),
    switchled: (isOn: boolean) => ({switch_led: isOn}),
    backlightswitch: (isOn: boolean) => ({backlight_switch: isOn}),
    sterilization: (isOn: boolean) => ({sterilization: isOn}),
    airdry: (isOn: boolean) => ({air_dry: isOn}),
    humidityswitch: (isOn: boolean) => ({humidity_switch: isOn}),
    level: (level: string) => ({level}),
  },
  encode: {humset: (percent, {code}) => (code === 'humset' ? String(percent) : percent)},
});
