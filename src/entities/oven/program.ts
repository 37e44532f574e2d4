import {cookTime, createProgramStore, useCookingProgram} from '@/entities/cooking';
import type {LocalDevice} from '@/entities/device';
import {flag, number, oneOf, record, type Shaped} from '@/shared/lib/shape';
import {findPreset, mapPresets, type OvenPreset} from './presets';

const program = record(
  {},
  {
    programId: number,
    temperature: number,
    /** Of the whole program. */
    cookTime,
    /** How much of it has passed. */
    workingTime: cookTime,
    heatType: oneOf(['TOP', 'BOTTOM', 'BOTH']),
    isGrill: flag,
    isConvection: flag,
    /** The food is kept warm after the program. */
    isAutoHeating: flag,
  },
);

/** What the phone remembers of an oven's program. */
export type OvenProgramState = Shaped<typeof program>;

const store = createProgramStore('ovenStore', program);

/** The program with the preset's values where nothing else is known. */
export const createCurrentProgram = (program: OvenProgramState, preset?: OvenPreset) => ({
  programId: program.programId ?? 0,
  temperature: program.temperature ?? preset?.temperature ?? 0,
  cookingTime: program.cookTime ?? {hours: preset?.hours ?? 0, minutes: preset?.minutes ?? 0},
  workingTime: program.workingTime ?? {hours: 0, minutes: 0},
  heatType: program.heatType ?? ('TOP' as const),
  isGrill: program.isGrill ?? preset?.defaultGrill ?? false,
  isConvection: program.isConvection ?? preset?.defaultConvection ?? false,
  isAutoHeating: program.isAutoHeating ?? true,
});

export type OvenCurrentProgram = ReturnType<typeof createCurrentProgram>;

const joinProgram = (program: OvenProgramState, presets: OvenPreset[]) => {
  const currentPreset = findPreset(presets, program.programId);
  return {currentPreset, currentProgram: createCurrentProgram(program, currentPreset)};
};

const family = {store, mapPresets, joinProgram};

/** The programs of an oven's model, and the one that it has. */
export const useOven = (device: Pick<LocalDevice, 'id' | 'model'>) => useCookingProgram(family, device);
