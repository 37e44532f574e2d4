/*
 * Maps the catalogue's presets to those of a multi-baker, with a flag for each setting whose
 * option is missing. A catalogue that is null gives an empty list.
 */
import {type CookingPreset, mapCookingPreset} from '@/entities/cooking';
import type {CataloguePreset} from '@/shared/api';

/** Without the option, the setting is locked. */
const locks = {
  unavailableDelayedStart: 'DELAY',
  unavailableTimeSetting: 'TIME_SETTING',
  unavailableAutoHeating: 'AUTOHEATING',
  unavailablePreHeat: 'PRE_HEAT',
} as const;

export type MultiBakerPreset = CookingPreset & Partial<Record<keyof typeof locks, boolean>>;

export const mapPresets = (presets: CataloguePreset[] | null): MultiBakerPreset[] =>
  (presets ?? []).map(preset => mapCookingPreset(preset, locks));
