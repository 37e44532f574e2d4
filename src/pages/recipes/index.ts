export {Recipes, type RecipesProps} from './ui/recipes';
