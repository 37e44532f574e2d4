/*
 * Lists the pet stack's routes; editing alone needs a parameter, the plan to open.
 */
import type {ParsedMealPlan} from '@/entities/meal-plan';

export type PetSuppliesRoutes = {
  petSuppliesHome: undefined;
  petSuppliesMealPlan: undefined;
  petSuppliesAddMealPlan: undefined;
  petSuppliesEditMealPlan: {plan: ParsedMealPlan};
  petSuppliesHistory: undefined;
};
