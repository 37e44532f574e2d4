import type {RecipePresetData} from '@/entities/cooking';
import type {MultiBakerPreset} from './presets';
import type {MultiBakerProgramState} from './program';

/** The program that cooks a recipe, as the recipe has it where the program can be set. Nothing stays of the one before. */
export const programOfRecipe = (
  preset: MultiBakerPreset,
  {timeHoursRecipe = 0, timeMinutesRecipe = 0, isHeatingRecipe}: RecipePresetData,
): MultiBakerProgramState => {
  const time = preset.unavailableTimeSetting
    ? {hours: preset.hours, minutes: preset.minutes}
    : {hours: timeHoursRecipe, minutes: timeMinutesRecipe};
  return {
    programId: preset.id,
    cookTime: timeHoursRecipe || timeMinutesRecipe ? time : undefined,
    isAutoHeating: isHeatingRecipe === 1 && !preset.unavailableAutoHeating ? true : undefined,
    isPreHeat: undefined,
    delayedHours: undefined,
    delayedMinutes: undefined,
  };
};
