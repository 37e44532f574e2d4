export {RecipePhoto} from './recipe-photo';
export {RecipeSteps, StepText} from './recipe-steps';
