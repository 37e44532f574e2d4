import {presetValue} from '@/entities/appliance';
import {type CookingPreset, mapCookingPreset, mapProducts} from '@/entities/cooking';
import type {CataloguePreset} from '@/shared/api';
import {getPropNumber} from '@/shared/lib/props';

const locks = {
  unavailableAutoHeating: 'AUTOHEATING',
  unavailableDelayedStart: 'DELAY',
  unavailableProgramSetting: 'PROGRAM_SETTING',
  unavailableTemperatureSetting: 'TEMPERATURE_SETTING',
} as const;

export type MultiCookerPreset = CookingPreset &
  Record<keyof typeof locks, boolean> & {
    temperature: number;
    /** The times that can be chosen, in minutes. */
    adjustmentRange: TimeRange[];
    products: ReturnType<typeof mapProducts>;
    /** Keeps the food warm unless it is told otherwise. */
    isHeating: boolean;
  };

export type TimeRange = {from: number; step: number; to: number};

export const mapPresets = (presets: CataloguePreset[] | null): MultiCookerPreset[] =>
  (presets ?? []).map(preset => {
    // What the program does not say by itself, its first product does.
    const [ingredient] = preset.ingredients ?? [];
    const valueNamed = (wanted: string) =>
      presetValue(preset, wanted) ?? ingredient?.values?.find(({name}) => name === wanted)?.value ?? 0;
    return {
      ...mapCookingPreset(preset, locks),
      hours: valueNamed('timeHours'),
      minutes: valueNamed('timeMinutes'),
      temperature: valueNamed('temperature'),
      adjustmentRange: preset.command?.[0]?.adjustmentRange ?? [],
      products: mapProducts(preset, ingredientNames),
      isHeating: presetValue(preset, 'isHeating') === 1,
    };
  });

const ingredientNames = {MEAT: 'Мясо', FISH: 'Рыба', VEGETABLES: 'Овощи', CHICKEN: 'Курица'};

const ingredientIds = {CHICKEN: 2, FISH: 3, VEGETABLES: 4};

/** The multicooker's number of what a recipe cooks. */
export const getIngredientId = (name = '') => getPropNumber(ingredientIds, name, 1);
