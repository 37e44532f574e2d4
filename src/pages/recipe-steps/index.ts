export {RecipeSteps} from './ui/recipe-steps';
