/*
 * Searches the device's recipes by the shared filters. The screen keeps no search text of its own:
 * what is typed goes into `filtersModel`, comes back through `useFilters` and makes the next
 * search.
 */
import {filtersModel, useFilters, useSearchRecipe} from '@/entities/recipes';
import {RecipesList} from '@/pages/recipes-list';
import {apiErrorGuard} from '@/shared/api';
import {useWait} from '@/shared/api/query';
import {useHandler} from '@/shared/lib/handlers';
import {useMove} from '@/shared/routes';
import type {OfBook, RecipeRoutes} from './routes';
import {LANGUAGE} from './use-book';

/** Follows the filters also while their screen lies above it. */
export const RecipesListConnector = ({cmsDeviceId}: OfBook) => {
  const {to} = useMove<RecipeRoutes>();
  const {categories = [], cookingTags = [], searchtext} = useFilters();
  // Asks for at most 500 recipes from the start, in one go. The search takes a single category but
  // a whole list of tags: categories `[12, 7]` send `categoryId` 12, and no categories send 0.
  const search = {
    Offset: 0,
    Limit: 500,
    LanguageId: LANGUAGE,
    DeviceList: [cmsDeviceId],
    categoryId: categories[0] ?? 0,
    CookingTagsList: cookingTags,
    Name: searchtext,
    RecipesID: [],
  };
  const found = useSearchRecipe({search, onError: apiErrorGuard()});
  return (
    <RecipesList
      data={found.data?.data}
      onRetry={useWait(found).onRetry}
      searchtext={searchtext}
      onChangeText={filtersModel.setSearchText}
      onPressRecipeItem={useHandler(id => {
        // The id goes to the model as well as into the route; `RecipeConnector` reads it from the
        // route.
        filtersModel.setRecipeTranslateId(id);
        to('Recipe', {recipeTranslateId: id});
      })}
      onPressFilters={useHandler(() => to('RecipesFilters'))}
    />
  );
};
