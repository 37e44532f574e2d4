import {presetValue} from '@/entities/appliance';
import {type CookingPreset, hasOption, mapCookingPreset, mapProducts} from '@/entities/cooking';
import type {CataloguePreset} from '@/shared/api';

/** Without the option, the setting is locked. */
const locks = {
  unavailableDelayedStart: 'DELAY',
  unavailableGrillSetting: 'GRILL_SETTING',
  unavailableHeatTypeSetting: 'HEATTYPE_SETTING',
  unavailableTemperatureSetting: 'TEMPERATURE_SETTING',
  unavailableTimeSetting: 'TIME_SETTING',
} as const;

/** A kind of food has a program of its own, which belongs to the preset. */
export type OvenProduct = ReturnType<typeof mapProducts>[number];

export type OvenPreset = CookingPreset &
  Partial<Record<keyof typeof locks | 'defaultConvection' | 'defaultGrill', boolean>> & {
    temperature: number;
    products?: OvenProduct[];
  };

const ingredientNames = {MEAT: 'Мясо', FISH: 'Рыба', VEGETABLES: 'Овощи', CHICKEN: 'Птица'} as const;

export const mapPresets = (presets: CataloguePreset[] | null): OvenPreset[] =>
  (presets ?? []).map(preset => ({
    ...mapCookingPreset(preset, locks),
    temperature: presetValue(preset, 'temperature') ?? 0,
    products: mapProducts(preset, ingredientNames),
    defaultConvection: hasOption(preset, 'DEFAULT_CONVECTION'),
    defaultGrill: hasOption(preset, 'DEFAULT_GRILL'),
  }));

export const findPreset = (presets: OvenPreset[], programId?: number) =>
  presets.find(({id, products}) => id === programId || products?.some(({program}) => program === programId));

/** 0 when none of the preset's products is being cooked. */
export const getProductIdByProgramId = (programId: number, preset?: OvenPreset) =>
  preset?.products?.find(({program}) => program === programId)?.id ?? 0;

/** The program for a recipe's ingredient; meat stands for whatever has none of its own. */
export const programOfIngredient = ({id, products}: OvenPreset, ingredient?: string) => {
  const wanted = Object.entries(ingredientNames).find(([name]) => name === ingredient)?.[1] ?? 'Мясо';
  return products?.find(({name}) => name === wanted)?.program || id;
};
