/*
 * Shows two products to choose from, with the second one active. The active product is given as
 * the string '2', although the ids of the products are numbers. Presses are only logged.
 */
import type {OvenProduct} from '@/entities/oven';
import type {ProgramIngredientsProps} from '@/widgets/program-select';
import {OvenProgramIngredients} from './oven-program-ingredients';

export default {
  title: '/MultiCookerProgramIngredients',
  component: OvenProgramIngredients,
  args: {
    ingredients: [
      {id: 1, name: 'Мясо', hours: 0, minutes: 15, program: 2},
      {id: 2, name: 'Рыба', hours: 0, minutes: 15, program: 3},
    ],
    activeIngredient: '2',
    disabled: false,
  },
  argTypes: {onPress: {action: 'onPress'}},
};

export const Default = (args: ProgramIngredientsProps<OvenProduct>) => <OvenProgramIngredients {...args} />;
