export {RecipesFilters} from './ui/recipes-filters';
