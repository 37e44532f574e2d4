import {presetValue} from '@/entities/appliance';
import type {CataloguePreset} from '@/shared/api';
import type {KettleCodes} from './codes';

export type KettlePreset = {
  id: string;
  name: string;
  unit: '°C';
  /** Degrees; 100 boils. */
  value: number;
  /** Not offered: it stands for what is set by hand. */
  isHidden?: boolean;
};

/** A preset that boils is one of 100 degrees, also when the catalogue gives it none, or 0. */
export const mapPresetsToUi = (
  presets: CataloguePreset[] | null,
  {BOIL}: KettleCodes['kettleProgramMap'],
): KettlePreset[] =>
  (presets ?? []).map(preset => ({
    id: preset.presetNameId,
    name: preset.name,
    unit: '°C',
    value: presetValue(preset, 'temperature') || (preset.program === BOIL ? 100 : 0),
    isHidden: preset.options?.includes('HIDDEN'),
  }));

/** The first tile with this temperature. */
export const presetOf = (temperature: number, presets: KettlePreset[]) =>
  presets.find(({value, isHidden}) => !isHidden && value === (temperature || 100))?.id ?? null;

/** The program in whose name the cloud hears of a run for which no preset was chosen. */
export const ownProgramId = (presets: KettlePreset[]) => presets.find(({isHidden}) => isHidden)?.id ?? '';
