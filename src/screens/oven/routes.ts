/*
 * Maps the oven's routes to their parameters; `undefined` marks what a route can be opened
 * without.
 */
import type {RecipesOfDevice} from '@/screens/gated-stack';
import type {RecipePreset} from '@/shared/api';

export type OvenRoutes = {
  ovenHome: {presets?: RecipePreset} | undefined;
  ovenProgramSelect: undefined;
  ovenProgramSettings: {isChangeMode?: boolean} | undefined;
  ovenDelayTimer: undefined;
  ovenRecipes: RecipesOfDevice;
};
