import type {RecipeStepDescription} from '@/shared/api';

export type RecipeRoutes = {
  Recipes: undefined;
  RecipesList: undefined;
  Recipe: {recipeTranslateId: number};
  RecipeSteps: {DescriptionList?: RecipeStepDescription[]};
  /** A group of cooking tags. */
  CookingTags: {CookingTagsID?: number; CookingTagsGroupName?: string};
  Category: undefined;
  RecipesFilters: undefined;
};

/** What each screen is given of the device whose recipe book it is. */
export type OfBook = {
  /** The device's id among the recipes. */
  cmsDeviceId: number;
  deviceName: string;
  /** The route of the device's control page, which a started recipe leads back to. */
  deviceHomeScreen: string;
};
