import type {RecipesOfDevice} from '@/screens/gated-stack';

export type OvenRoutes = {
  ovenHome: undefined;
  ovenProgramSelect: undefined;
  ovenProgramSettings: {isChangeMode?: boolean} | undefined;
  ovenDelayTimer: undefined;
  ovenRecipes: RecipesOfDevice;
};
