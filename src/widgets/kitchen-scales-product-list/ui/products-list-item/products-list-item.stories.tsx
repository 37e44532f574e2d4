/*
 * Shows one product card in a story, with actions that log a press and a delete.
 */
import {Box} from '@/shared/ui/atoms';
import {ProductsListItem, type ProductsListItemProps} from './products-list-item';

/**
 * The values strain the layout: the name is too long for one line and the protein has eleven
 * digits. With "g" as the unit, the weight of 10500 is the one shown.
 */
export default {
  title: 'kitchen-scales/ProductsListItem',
  component: ProductsListItem,
  args: {
    product: {
      id: '1',
      name: 'Форель с длинным назвванием причем прям конкретно',
      calories: 2323,
      carbohydratesGrams: 2,
      proteinGrams: 22222323323,
      fatGrams: 23,
      source: 'SHARED',
      weight: {g: 10500, oz: 23.2},
    },
    unit: 'g',
  },
  argTypes: {onDelete: {action: 'onDelete'}, onPress: {action: 'onPress'}},
};

export const ProductsListItemStory = (args: ProductsListItemProps) => (
  <Box p={12} backgroundColor="#eee">
    <ProductsListItem {...args} />
  </Box>
);
