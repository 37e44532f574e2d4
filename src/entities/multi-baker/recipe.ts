import type {RecipePresetData} from '@/entities/cooking';
import type {MultiBakerPreset} from './presets';
import type {MultiBakerProgramState} from './use-multi-baker';

/** What a recipe makes of the program that cooks it, as far as the program can be set. */
export const programOfRecipe = (
  preset: MultiBakerPreset,
  {timeHoursRecipe = 0, timeMinutesRecipe = 0, isHeatingRecipe}: RecipePresetData,
): MultiBakerProgramState => {
  const time = preset.unavailableTimeSetting
    ? {hours: preset.hours, minutes: preset.minutes}
    : {hours: timeHoursRecipe, minutes: timeMinutesRecipe};
  return {
    programId: preset.id,
    ...((timeHoursRecipe || timeMinutesRecipe) && {cookTime: time}),
    ...(isHeatingRecipe === 1 && !preset.unavailableAutoHeating && {isAutoHeating: true}),
  };
};
