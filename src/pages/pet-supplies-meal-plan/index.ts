export {PetSuppliesMealPlan} from './ui/pet-supplies-meal-plan';
