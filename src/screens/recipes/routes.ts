export type RecipeRoutes = {
  Recipes: undefined;
};
