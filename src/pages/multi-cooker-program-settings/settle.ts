import type {MultiCookerPreset, TimeRange} from '@/entities/multicooker';
import {getTimeItem, type PickerItem} from '@/shared/lib/picker-lists';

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

/** Up to this there is nothing to keep warm. */
export const LOWEST_AUTO_HEATING = 80;

const GREAT_HEAT = 150;
export const LONGEST_GREAT_HEAT = 120;

export const isGreatHeat = (temperature: PickerItem, adjustmentRange?: TimeRange[]) =>
  adjustmentRange !== undefined && Number(temperature.value) >= GREAT_HEAT;

/** What follows from a choice for the other settings. */
export const settle = (settings: ProgramSettings, limits: Limits): ProgramSettings => {
  const {temperature, cookingTime, isAutoHeatingEnabled} = settings;
  const isTooCold = limits.availableAutoHeating && Number(temperature.value) <= LOWEST_AUTO_HEATING;
  const isTooLong =
    isGreatHeat(temperature, limits.adjustmentRange) && Number(cookingTime.value) > LONGEST_GREAT_HEAT;
  return {
    ...settings,
    isAutoHeatingEnabled: isAutoHeatingEnabled && !isTooCold,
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
