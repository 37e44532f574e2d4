import type {RecipesOfDevice} from '@/screens/gated-stack';

export type CoffeeMakerRoutes = {
  coffeeMakerHome: undefined;
  /** The times are those of its own clock. */
  coffeeMakerDelayTimer: {defaultHours: number; defaultMinutes: number};
  coffeeMakerRecipes: RecipesOfDevice;
};
