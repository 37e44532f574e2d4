import type {RecipesOfDevice} from '@/screens/gated-stack';
import type {RecipePreset} from '@/shared/api';

export type MultiCookerRoutes = {
  /** With the program of a recipe, when the recipe book leads back here. */
  multiCookerHome: {presets?: RecipePreset} | undefined;
  multiCookerProgramSelect: undefined;
  /** The time is what is left of the program, in minutes. */
  multiCookerProgramSettings: {isChangeMode: true; currentCookingTime: number} | undefined;
  multiCookerDelayTimer: undefined;
  multiCookerRecipes: RecipesOfDevice;
  multiCookerRadio: undefined;
  multiCookerRadioStationName: {stationId: number};
};
