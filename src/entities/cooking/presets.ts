import {presetValue} from '@/entities/appliance';
import type {CataloguePreset, PresetOptionsEnum} from '@/shared/api';
import {getTimeItem} from '@/shared/lib/picker-lists';
import {getPropString} from '@/shared/lib/props';

export type CookingPreset = {
  /** The number by which the appliance knows the program. */
  id: number;
  name: string;
  hours: number;
  minutes: number;
  /** By it recipes and the history know the program. */
  presetNameId: string;
  /** It can run, but is not offered. */
  isHidden: boolean;
};

/** A kind of food that a program can cook, in a time of its own. */
export type CookingProduct = {
  id: number;
  name: string;
  hours: number;
  minutes: number;
  /** The program that cooks it, where each kind has one. */
  program: number;
};

/** `locks` names a flag for each option without which something can't be set. */
export const mapCookingPreset = <Lock extends string>(
  preset: CataloguePreset,
  locks: Record<Lock, PresetOptionsEnum>,
): CookingPreset & Record<Lock, boolean> => ({
  ...(Object.fromEntries(
    Object.entries<PresetOptionsEnum>(locks).map(([flag, option]) => [flag, !hasOption(preset, option)]),
  ) as Record<Lock, boolean>),
  id: presetValue(preset, 'program') ?? 0,
  name: preset.name,
  hours: presetValue(preset, 'timeHours') ?? 0,
  minutes: presetValue(preset, 'timeMinutes') ?? 0,
  presetNameId: preset.presetNameId,
  isHidden: hasOption(preset, 'HIDDEN'),
});

export const hasOption = ({options}: CataloguePreset, option: PresetOptionsEnum) =>
  options?.includes(option) ?? false;

/** `names` are the family's words for the kinds of food. */
export const mapProducts = (
  {ingredients = []}: CataloguePreset,
  names: Partial<Record<string, string>>,
): CookingProduct[] =>
  ingredients.map(({ingredientId, name, values = []}) => {
    const valueNamed = (wanted: string) => values.find(value => value.name === wanted)?.value ?? 0;
    return {
      id: Number(ingredientId),
      name: getPropString(names, name, 'Неизвестный ингредиент'),
      hours: valueNamed('timeHours'),
      minutes: valueNamed('timeMinutes'),
      program: valueNamed('program'),
    };
  });

export type ProgramListItem = {id: number; title: string; description: string};

type Listed = Pick<CookingPreset, 'id' | 'name' | 'hours' | 'minutes'> & {temperature?: number};

/** The rows of the page where a program is chosen. */
export const createProgramList = (presets: Listed[]): ProgramListItem[] =>
  presets.map(({id, name, temperature, hours, minutes}) => ({
    id,
    title: name,
    description: `${temperature === undefined ? '' : `${temperature}°C,`} ${getTimeItem(hours, minutes).label}`,
  }));

/** What can be chosen, and what is chosen at first: the current program, even one that is not offered. */
export const programChoice = (presets: (Listed & {isHidden: boolean})[], currentPreset?: {id: number}) => {
  const programList = createProgramList(presets.filter(({isHidden}) => !isHidden));
  return {programList, defaultProgramId: currentPreset?.id ?? programList[0]?.id};
};
