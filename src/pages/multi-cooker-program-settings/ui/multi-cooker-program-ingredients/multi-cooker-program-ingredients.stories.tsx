/*
 * Shows the row of ingredients with two products to choose from and presses that do nothing. The
 * ids are numbers but the active ingredient is text, so '2' stands for the product with id 2.
 */
import type {CookingProduct} from '@/entities/cooking';
import {noop} from '@/shared/lib/handlers';
import type {ProgramIngredientsProps} from '@/widgets/program-select';
import {MultiCookerProgramIngredients} from './multi-cooker-program-ingredients';

export default {
  title: '/MultiCookerProgramIngredients',
  component: MultiCookerProgramIngredients,
  args: {
    ingredients: [
      {id: 1, name: 'Мясо', hours: 0, minutes: 15},
      {id: 2, name: 'Рыба', hours: 0, minutes: 15},
    ],
    activeIngredient: '2',
    disabled: false,
    onPress: noop,
  },
};

export const Default = (args: ProgramIngredientsProps<CookingProduct>) => (
  <MultiCookerProgramIngredients {...args} />
);
