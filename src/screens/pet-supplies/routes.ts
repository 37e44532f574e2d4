import type {ParsedMealPlan} from '@/entities/meal-plan';

export type PetSuppliesRoutes = {
  petSuppliesHome: undefined;
  petSuppliesMealPlan: undefined;
  petSuppliesAddMealPlan: undefined;
  /** The second is what the feeder keeps besides the plan. */
  petSuppliesEditMealPlan: {currentParsePlan: ParsedMealPlan; mealPlanWithoutCurrent: string};
  petSuppliesHistory: undefined;
};
