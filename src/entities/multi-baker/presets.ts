import {type CookingPreset, mapCookingPreset, type ProgramListItem} from '@/entities/cooking';
import type {CataloguePreset} from '@/shared/api';
import {getTimeItem} from '@/shared/lib/picker-lists';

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

/** The rows of the page where a program is chosen. */
export const createProgramList = (presets: MultiBakerPreset[]): ProgramListItem[] =>
  presets.map(({id, name, hours, minutes}) => ({
    id,
    title: name,
    description: ` ${getTimeItem(hours, minutes).label}`,
  }));
