export {Loading} from './ui/loading';
export {Recipe, type RecipeProps} from './ui/recipe';
