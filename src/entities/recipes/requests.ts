/*
 * Reads recipes, their categories and their cooking tags from the cloud, one query hook for each
 * request. A hook builds its key from the arguments that it sends, so answers for different
 * languages, devices or searches are cached apart.
 */
import {type RecipeSearchRequest, recipesApi} from '@/shared/api';
import {queryHook} from '@/shared/api/query';

/**
 * Every key begins with this, so invalidating the prefix reaches all the recipe queries at once.
 */
const all = ['recipes'];

export const RECIPES_QUERY_KEYS = {
  all,
  recipe: (recipeTranslateId: number) => [...all, 'recipe', {recipeTranslateId}],
  // A device left out is undefined, which drops out of the hashed key: such calls share one entry,
  // apart from those of any device.
  cookingTags: (LanguageId: number, Device?: number) => [...all, 'cookingTags', {LanguageId, Device}],
  // The first letter is the Russian one.
  сategory: (LanguageId: number, Device?: number) => [...all, 'сategory', {LanguageId, Device}],
  // The tag list is renamed in the key only; the request itself is sent with the search as it
  // came.
  searchRecipe: ({CookingTagsList, ...search}: RecipeSearchRequest) => [
    ...all,
    'searchRecipe',
    {...search, CoockingTagsList: CookingTagsList},
  ],
};

/** `device` is the appliance's id among the recipes. */
type OfDevice = {languageID: number; device?: number; showActive?: boolean};

export const useCategories = queryHook(({languageID, device, showActive = true}: OfDevice) => ({
  queryKey: RECIPES_QUERY_KEYS.сategory(languageID, device),
  queryFn: () => recipesApi.getV1RecipesGetCategory({languageID, showActive, device}),
  staleTime: 0,
}));

export const useCookingTags = queryHook(({languageID, device, showActive = true}: OfDevice) => ({
  queryKey: RECIPES_QUERY_KEYS.cookingTags(languageID, device),
  queryFn: () => recipesApi.getV1RecipesGetCookingTags({languageID, showActive, device}),
  staleTime: 0,
}));

/** Each search has an answer of its own: one that comes late never stands in the place of another. */
export const useSearchRecipe = queryHook(({search}: {search: RecipeSearchRequest}) => ({
  queryKey: RECIPES_QUERY_KEYS.searchRecipe(search),
  queryFn: () => recipesApi.postV1RecipesSearchRecipe({recipeSearchRequest: search}),
  staleTime: 0,
}));

export const useRecipe = queryHook(({recipeTranslateId}: {recipeTranslateId: number}) => ({
  queryKey: RECIPES_QUERY_KEYS.recipe(recipeTranslateId),
  queryFn: () => recipesApi.getV1RecipesGet({recipeTranslateId}),
  staleTime: 0,
}));
