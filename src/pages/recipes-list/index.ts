export {RecipesList} from './ui/recipes-list';
