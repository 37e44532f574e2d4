/*
 * Maps each multi-baker screen to its route parameters; home opens with a recipe's preset or with
 * none.
 */
import type {RecipesOfDevice} from '@/screens/gated-stack';
import type {RecipePreset} from '@/shared/api';

export type MultiBakerRoutes = {
  multiBakerHome: {presets?: RecipePreset} | undefined;
  multiBakerProgramSelect: undefined;
  multiBakerProgramSettings: {isChangeMode?: boolean} | undefined;
  multiBakerDelayTimer: undefined;
  multiBakerRecipes: RecipesOfDevice;
};
