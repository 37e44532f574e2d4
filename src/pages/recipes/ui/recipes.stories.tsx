/*
 * Builds sample cards for the recipes page: a row of categories and two groups of cooking tags.
 */
import {Recipes, type RecipesProps} from './recipes';

/**
 * The picture and the count follow from the ID: card 3 gets choice-3 and 21 recipes.
 */
const card = (ID: number, Name: string) => ({
  ID,
  Name,
  PreviewMediaUrl: `/web/dishes/dish/choice-${ID}.svg`,
  RecipeCount: 7 * ID,
});

/**
 * A card that also knows its group. Tags in one inner array repeat the same group, as the page
 * reads it from the first of them.
 */
const tag = (ID: number, Name: string, GroupID: number, GroupName: string) => ({
  ...card(ID, Name),
  GroupID,
  GroupName,
});

/**
 * Categories take the IDs 1 to 3 and tags 4 to 6, so no picture address is used twice.
 */
export default {
  title: 'pages/Recipes',
  component: Recipes,
  args: {
    dataCategory: ['Первые блюда', 'Вторые блюда', 'Десерты'].map((name, index) => card(index + 1, name)),
    dataCookingTag: [
      [tag(4, 'Овощи', 1, 'Основной продукт'), tag(5, 'Рыба', 1, 'Основной продукт')],
      [tag(6, 'До получаса', 2, 'Время приготовления')],
    ],
  },
  argTypes: {
    onPressCategory: {action: 'onPressCategory'},
    onPressCategoryItem: {action: 'onPressCategoryItem'},
    onPressCookingTag: {action: 'onPressCookingTag'},
    onPressCookingTagItem: {action: 'onPressCookingTagItem'},
  },
};

export const RecipesStory = (args: RecipesProps) => <Recipes {...args} />;
