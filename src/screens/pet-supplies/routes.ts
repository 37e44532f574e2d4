export type PetSuppliesRoutes = {
  petSuppliesHome: undefined;
  petSuppliesMealPlan: undefined;
  petSuppliesAddMealPlan: undefined;
  petSuppliesEditMealPlan: undefined;
  petSuppliesHistory: undefined;
};
