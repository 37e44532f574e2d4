import {getTimeItem, type PickerItem} from '@/shared/lib/picker-lists';
import type {MultiCookerPreset, TimeRange} from '../presets';
import {createTimePickerItems} from './time-picker-items';

export type ProgramSettings = {
  /** Its id as text. */
  product: string;
  temperature: PickerItem;
  cookingTime: PickerItem;
  isAutoHeatingEnabled: boolean;
};

type Limits = {
  availableAutoHeating: boolean;
  /** Where it is given, great heat is only for a short time. */
  adjustmentRange?: TimeRange[];
};

/** Up to 80 degrees there is nothing to keep warm. */
export const isTooCold = (temperature: PickerItem) => Number(temperature.value) <= 80;

const GREAT_HEAT = 150;
const LONGEST_GREAT_HEAT = 120;

const isGreatHeat = (temperature: PickerItem, adjustmentRange?: TimeRange[]) =>
  adjustmentRange !== undefined && Number(temperature.value) >= GREAT_HEAT;

/** Which of the program's times go with the temperature. */
export const cookingTimesFor = (
  temperature: PickerItem,
  {cookingTimeList, adjustmentRange}: {cookingTimeList: PickerItem[]; adjustmentRange?: TimeRange[]},
) => {
  if (!isGreatHeat(temperature, adjustmentRange)) return cookingTimeList;
  const [{from, step} = {from: 1, step: 1}] = adjustmentRange ?? [];
  return createTimePickerItems([{from, step, to: LONGEST_GREAT_HEAT}]);
};

/** What follows from a choice for the other settings. */
export const settle = (settings: ProgramSettings, limits: Limits): ProgramSettings => {
  const {temperature, cookingTime, isAutoHeatingEnabled} = settings;
  const isKeptWarm = isAutoHeatingEnabled && !(limits.availableAutoHeating && isTooCold(temperature));
  const isTooLong =
    isGreatHeat(temperature, limits.adjustmentRange) && Number(cookingTime.value) > LONGEST_GREAT_HEAT;
  return {
    ...settings,
    isAutoHeatingEnabled: isKeptWarm,
    cookingTime: isTooLong ? getTimeItem(0, LONGEST_GREAT_HEAT) : cookingTime,
  };
};

/** Each kind of food has its own time. */
export const chooseProduct = (
  settings: ProgramSettings,
  product: string,
  products: MultiCookerPreset['products'],
): ProgramSettings => {
  const chosen = products.find(({id}) => String(id) === product);
  const cookingTime = chosen ? getTimeItem(chosen.hours, chosen.minutes) : settings.cookingTime;
  return {...settings, product, cookingTime};
};
