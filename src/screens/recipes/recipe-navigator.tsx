/*
 * Ties the routes of a recipe book to their screens and headers. The book is handed to the stack
 * once, as `params`, and the screens receive it together with the parameters of their own route,
 * which is why their props are `OfBook & RecipeRoutes[...]`.
 */
import {RouteStack, type RouteTable} from '@/shared/ui/stack';
import {CategoryConnector, CookingTagsConnector} from './category-connectors';
import {RecipesFiltersConnector} from './filters/recipes-filters-connector';
import {HeaderRight, titled} from './headers';
import {RecipeConnector} from './recipe-connector';
import {RecipeStepsConnector} from './recipe-steps-connector';
import {RecipesConnector} from './recipes-connector';
import {RecipesListConnector} from './recipes-list-connector';
import type {OfBook, RecipeRoutes} from './routes';

/**
 * `Recipes` has no title here because it depends on the device's name: the screen sets it through
 * `useHeader`. `CookingTags` replaces the title given here with the name of the opened group.
 */
const routes: RouteTable<RecipeRoutes, OfBook> = {
  Recipes: {screen: RecipesConnector, options: {headerRight: HeaderRight}},
  RecipesList: {screen: RecipesListConnector, options: titled('Список рецептов')},
  Recipe: {screen: RecipeConnector, options: titled('Рецепт')},
  RecipeSteps: {screen: RecipeStepsConnector, options: titled('Пошаговый рецепт')},
  CookingTags: {screen: CookingTagsConnector, options: titled('Способы приготовления')},
  Category: {screen: CategoryConnector, options: titled('Категории')},
  RecipesFilters: {screen: RecipesFiltersConnector, options: titled('Фильтры')},
};

/** The recipes for one device, inside the stack of its family. */
export const RecipeNavigatorConnector = (book: OfBook) => <RouteStack routes={routes} params={book} />;
