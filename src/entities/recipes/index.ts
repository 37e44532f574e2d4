export {
  chooseOnly,
  clearFilters,
  filtersModel,
  toggleCategory,
  toggleCookingTag,
  useFilters,
  useFiltersCount,
} from './filters';
export {useCategories, useCookingTags, useRecipe, useSearchRecipe} from './requests';
export {inOrder, programOf} from './steps';
export {amountText, countFilters, countRecipe, portionFactor, shoppingList} from './texts';
