import type {ProgramListItem} from '@/entities/cooking';
import type {MultiCookerPreset} from '@/entities/multicooker';
import {getTimeItem} from '@/shared/lib/picker-lists';

/** What the list of programs says of each. */
export const createProgramList = (presets: MultiCookerPreset[]): (ProgramListItem & {isHidden: boolean})[] =>
  presets.map(({id, name, temperature, hours, minutes, isHidden}) => ({
    id,
    title: name,
    description: `${temperature}°C, ${getTimeItem(hours, minutes).label}`,
    isHidden,
  }));
