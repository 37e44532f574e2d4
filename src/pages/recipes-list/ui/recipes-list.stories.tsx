/*
 * Fills the recipes list with 500 generated recipes, enough to see rows being added and dropped
 * while scrolling, and shows a search that found nothing.
 */
import {RecipesList, type RecipesListProps} from './recipes-list';

/**
 * Chosen by id % 3, so id 4 gets the second. The texts are the very keys that a row shortens for
 * its chip.
 */
const complexities = ['Простой рецепт', 'Рецепт средней сложности', 'Сложный рецепт'];

export default {
  title: 'pages/RecipesList',
  component: RecipesList,
  args: {
    searchtext: '',
    data: {
      CountRecipe: 500,
      recipes: Array.from({length: 500}, (_, id) => ({
        id,
        Name: `Рецепт ${id + 1}, название которого едва помещается в две строки`,
        Complexity: complexities[id % 3],
        CookingTimeminute: 5 * id,
        PreviewMediaUrl: `/web/dishes/dish/plate-${id}.svg`,
      })),
    },
  },
  argTypes: {
    onPressRecipeItem: {action: 'onPressRecipeItem'},
    onPressFilters: {action: 'onPressFilters'},
    onChangeText: {action: 'onChangeText'},
  },
};

export const RecipesListStory = (args: RecipesListProps) => <RecipesList {...args} />;
/**
 * The count has to be 0 as well: the list shows its notice by CountRecipe, and an empty array
 * alone would leave the space blank.
 */
export const NothingFoundStory = (args: RecipesListProps) => (
  <RecipesList {...args} data={{CountRecipe: 0, recipes: []}} />
);
