/*
 * Shows the copy button and the panel around it in Storybook, both fed by the same sample recipe
 * of one ingredient.
 */
import type {ComponentProps} from 'react';
import {CopyIngredientsButton, PanelButtons} from './copy-ingredients';

type Props = ComponentProps<typeof PanelButtons>;

export default {
  title: 'widgets/CopyIngredients',
  component: PanelButtons,
  args: {name: 'Рагу', ingredientList: [{Ingredient: 'Тыква', Amount: 400, Measure: 'г'}]},
};

export const PanelButtonsStory = (args: Props) => <PanelButtons {...args} />;
export const CopyIngredientsButtonStory = (args: Props) => <CopyIngredientsButton {...args} />;
