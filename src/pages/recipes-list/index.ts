export {RecipesList, type RecipesListProps} from './ui/recipes-list';
