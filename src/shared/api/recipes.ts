/*
 * Describes which parts of the cloud's recipe data the app reads, and derives the static types
 * from the same descriptions. Small shapes nest in larger ones: a search result lists summaries,
 * while the details list ingredients and steps, and a step brings its own media and presets. The
 * types at the end follow the shapes through `Shaped<typeof …>`, so a field is added or renamed in
 * one place. Keys mix their casing, as `CountRecipe` beside `recipes`, and readers of the types
 * have to spell them the same way.
 */
import {id, list, number, numeric, record, type Shaped, text} from '@/shared/lib/shape';

/**
 * A plain object, not a `record`, so that `cookingTag` can spread these fields beside its own
 * group fields.
 */
const category = {Name: text, PreviewMediaUrl: text, RecipeCount: number};

export const recipeCategory = record({ID: numeric}, category);

export const cookingTag = record({ID: numeric}, {...category, GroupID: numeric, GroupName: text});

const recipeSummary = record(
  {
    /** Asks for the whole recipe, as `recipeTranslateId`. */
    id: numeric,
  },
  {Name: text, Complexity: text, CookingTimeminute: number, PreviewMediaUrl: text},
);

export const recipeSearchResult = record({}, {recipes: list(recipeSummary), CountRecipe: number});

const media = record({}, {Url: text});

const ingredient = record({}, {Ingredient: text, Amount: number, Measure: text});

/** A program of the appliance, for one step of a recipe. */
const preset = record(
  {},
  {
    Position: number,
    /** The `presetNameId` of one of the model's presets in the device catalogue. */
    PresetNameId: id,
    IngredientId: id,
    Name: text,
    Properties: list(record({Name: text, Value: number})),
  },
);

const stepDescription = record(
  {},
  {NumberStep: number, Description: text, Media: list(media), Presets: list(preset)},
);

export const recipeDetails = record(
  {},
  {
    Name: text,
    Media: list(media),
    ComplexityName: text,
    protein: number,
    fat: number,
    carbohydrates: number,
    kkal: number,
    countportion: number,
    cookingtimeminute: number,
    IngredientList: list(ingredient),
    DescriptionList: list(stepDescription),
  },
);

export type RecipeCategory = Shaped<typeof recipeCategory>;
export type CookingTag = Shaped<typeof cookingTag>;
export type RecipeSearchResult = Shaped<typeof recipeSearchResult>;
export type RecipeSummary = Shaped<typeof recipeSummary>;
export type RecipeDetails = Shaped<typeof recipeDetails>;
export type RecipeMedia = Shaped<typeof media>;
export type RecipeIngredient = Shaped<typeof ingredient>;
export type RecipeStepDescription = Shaped<typeof stepDescription>;
export type RecipePreset = Shaped<typeof preset>;
