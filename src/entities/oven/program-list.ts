import type {ProgramListItem} from '@/entities/cooking';
import {getTimeItem} from '@/shared/lib/picker-lists';
import type {OvenPreset} from './presets';

/** The rows of the page where a program is chosen. */
export const createProgramList = (presets: OvenPreset[]): ProgramListItem[] =>
  presets.map(({id, name, temperature, hours, minutes}) => ({
    id,
    title: name,
    description: `${temperature}°C, ${getTimeItem(hours, minutes).label}`,
  }));
