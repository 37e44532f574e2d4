/*
 * Types the kettle's routes: the home and the lighting take no parameters, the recipes take those
 * of RecipesOfDevice.
 */
import type {RecipesOfDevice} from '@/screens/gated-stack';

export type KettleRoutes = {
  kettleHome: undefined;
  kettleLighting: undefined;
  kettleRecipes: RecipesOfDevice;
};
