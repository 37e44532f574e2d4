/*
 * Shows both recipe cards with the same category of 21 recipes. The arguments are shared, so
 * either card can be compared on equal data, and presses are logged.
 */
import type {ComponentProps} from 'react';
import {Item, ItemCategoryCooking} from './recipe-choice-card';

type Props = ComponentProps<typeof Item>;

export default {
  title: 'widgets/RecipeChoiceCard',
  component: Item,
  args: {
    item: {ID: 1, Name: 'Первые блюда', PreviewMediaUrl: '/web/dishes/dish/choice-1.svg', RecipeCount: 21},
  },
  argTypes: {onPress: {action: 'onPress'}},
};

export const ItemStory = (args: Props) => <Item {...args} />;
export const ItemCategoryCookingStory = (args: Props) => <ItemCategoryCooking {...args} />;
