import {cookTime, createProgramStore, useCookingProgram} from '@/entities/cooking';
import type {LocalDevice} from '@/entities/device';
import {flag, number, record, type Shaped} from '@/shared/lib/shape';
import {type MultiBakerPreset, mapPresets} from './presets';

const program = record(
  {},
  {
    programId: number,
    cookTime,
    /** What is baked is kept warm. */
    isAutoHeating: flag,
    /** The plates are heated before. */
    isPreHeat: flag,
    delayedHours: number,
    delayedMinutes: number,
  },
);

/** What the phone remembers for the next start: a multi-baker gets its whole program with it. */
export type MultiBakerProgramState = Shaped<typeof program>;

const store = createProgramStore('multiBakerStore', program);

/** The program with the preset's values where nothing else was chosen. */
export const createCurrentProgram = (program: MultiBakerProgramState, preset?: MultiBakerPreset) => ({
  programId: program.programId ?? 0,
  cookingTime: program.cookTime ?? {hours: preset?.hours ?? 0, minutes: preset?.minutes ?? 0},
  isAutoHeating: program.isAutoHeating ?? false,
  isPreHeat: program.isPreHeat ?? true,
  delayedHours: program.delayedHours ?? 0,
  delayedMinutes: program.delayedMinutes ?? 0,
});

export type MultiBakerCurrentProgram = ReturnType<typeof createCurrentProgram>;

const joinProgram = (program: MultiBakerProgramState, presets: MultiBakerPreset[]) => {
  const currentPreset = presets.find(({id}) => id === program.programId);
  return {currentPreset, currentProgram: createCurrentProgram(program, currentPreset)};
};

const family = {store, mapPresets, joinProgram};

/** The programs of a multi-baker's model, and the one that is chosen. */
export const useMultiBaker = (device: Pick<LocalDevice, 'id' | 'model'>) => useCookingProgram(family, device);
