/*
 * Maps each multi-baker screen to its route parameters; only settings and recipes take any.
 */
import type {RecipesOfDevice} from '@/screens/gated-stack';

export type MultiBakerRoutes = {
  multiBakerHome: undefined;
  multiBakerProgramSelect: undefined;
  multiBakerProgramSettings: {isChangeMode?: boolean} | undefined;
  multiBakerDelayTimer: undefined;
  multiBakerRecipes: RecipesOfDevice;
};
