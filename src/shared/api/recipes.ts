/** The cloud may leave out any field of a recipe. */
export type RecipeCategory = {ID: number; Name?: string; PreviewMediaUrl?: string; RecipeCount?: number};

export type CookingTag = RecipeCategory & {GroupID?: number; GroupName?: string};

export type RecipeSearchResult = {recipes?: RecipeSummary[]; CountRecipe?: number};

export type RecipeSummary = {
  /** Asks for the whole recipe, as `recipeTranslateId`. */
  id: number;
  Name?: string;
  Complexity?: string;
  CookingTimeminute?: number;
  PreviewMediaUrl?: string;
};

export type RecipeDetails = {
  Name?: string;
  Media?: RecipeMedia[];
  ComplexityName?: string;
  protein?: number;
  fat?: number;
  carbohydrates?: number;
  kkal?: number;
  countportion?: number;
  cookingtimeminute?: number;
  IngredientList?: RecipeIngredient[];
  DescriptionList?: RecipeStepDescription[];
};

export type RecipeMedia = {Url?: string};

export type RecipeIngredient = {Ingredient?: string; Amount?: number; Measure?: string};

export type RecipeStepDescription = {
  NumberStep?: number;
  Description?: string;
  Media?: RecipeMedia[];
  Presets?: RecipePreset[];
};

/** A program of the appliance, for one step of a recipe. */
export type RecipePreset = {
  Position?: number;
  /** The `presetNameId` of one of the model's presets in the device catalogue. */
  PresetNameId?: string;
  IngredientId?: string;
  Name?: string;
  Properties?: ({Name: string; Value: number} | null)[];
};
