/*
 * Shows the filters page with one group of categories and one of cooking tags. The presses are
 * only logged, so the chips and the counter stay as given.
 */
import {RecipesFilters, type RecipesFiltersProps} from './recipes-filters';

/**
 * The ID is the position of the name, and the second name is marked as used. With two groups that
 * makes two used choices, which agrees with counterFilters.
 */
const choices = (...names: string[]) => names.map((Name, ID) => ({ID, Name, Used: ID === 1}));

export default {
  title: 'pages/RecipesFilters',
  component: RecipesFilters,
  args: {
    dataCategory: [{groupName: 'Категории блюд', group: choices('Супы', 'Вторые блюда', 'Десерты')}],
    dataCookingTag: [{groupId: 1, groupName: 'Основной продукт', group: choices('Овощи', 'Рыба')}],
    counterFilters: 2,
  },
  argTypes: {
    onPressCategoryItem: {action: 'onPressCategoryItem'},
    onPressCookingTagItem: {action: 'onPressCookingTagItem'},
    onPressFilters: {action: 'onPressFilters'},
  },
};

export const RecipesFiltersStory = (args: RecipesFiltersProps) => <RecipesFilters {...args} />;
