export {RecipeSteps, type RecipeStepsProps} from './ui/recipe-steps';
