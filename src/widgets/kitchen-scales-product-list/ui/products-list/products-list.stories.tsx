/*
 * Shows the product list in a story with twenty generated products, enough to scroll through.
 */
import {ProductsList, type ProductsListProps} from './products-list';

/**
 * The ids run from "0" to "19" and have to differ, because without a uuid the list takes them as
 * keys.
 */
const data = Array.from({length: 20}, (_, n) => ({
  id: String(n),
  name: `title ${n}`,
  calories: 2,
  carbohydratesGrams: 2,
  proteinGrams: 3,
  fatGrams: 4,
  source: 'SHARED',
  weight: {g: 238, oz: 10},
}));

export default {
  title: 'kitchen-scales/ProductsList',
  component: ProductsList,
  args: {unit: 'g', data},
  argTypes: {onProductPress: {action: 'onProductPress'}, onRemove: {action: 'onRemove'}},
};

export const ProductsListStory = (args: ProductsListProps) => <ProductsList {...args} />;
