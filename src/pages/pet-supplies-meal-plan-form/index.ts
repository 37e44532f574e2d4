export {type MealPlanWish, PetSuppliesMealPlanForm} from './ui/pet-supplies-meal-plan-form';
