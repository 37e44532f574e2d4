export {RecipesFilters, type RecipesFiltersProps} from './ui/recipes-filters';
