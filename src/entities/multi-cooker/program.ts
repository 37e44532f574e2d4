import {cookTime, createProgramStore, useCookingProgram} from '@/entities/cooking';
import type {LocalDevice} from '@/entities/device';
import {flag, number, record, type Shaped} from '@/shared/lib/shape';
import {type MultiCookerPreset, mapPresets} from './presets';

const program = record(
  {},
  {programId: number, temperature: number, cookTime, product: number, withHeating: flag},
);

/** What was chosen, or what the multicooker last said that it has. */
export type MultiCookerProgram = Shaped<typeof program>;

const store = createProgramStore('multiCookerStore', program);

/** What is not set is as the preset has it. */
export const joinProgram = (program: MultiCookerProgram, presets: MultiCookerPreset[]) => {
  const currentPreset = presets.find(({id}) => id === program.programId);
  const {hours = 0, minutes = 0} = currentPreset ?? {};
  return {
    currentPreset,
    currentProgram: {
      programId: program.programId,
      temperature: program.temperature ?? currentPreset?.temperature ?? 0,
      product: program.product ?? currentPreset?.products[0]?.id ?? 0,
      cookingTime: program.cookTime ?? {hours, minutes},
      withHeating: program.withHeating ?? currentPreset?.isHeating ?? true,
    },
  };
};

const family = {store, mapPresets, joinProgram};

/** A multicooker's program, and those that it offers. */
export const useMultiCooker = (device: Pick<LocalDevice, 'id' | 'model'>) =>
  useCookingProgram(family, device);
