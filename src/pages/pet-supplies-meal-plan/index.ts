export {PetSuppliesMealPlan, type PetSuppliesMealPlanProps} from './ui/pet-supplies-meal-plan';
