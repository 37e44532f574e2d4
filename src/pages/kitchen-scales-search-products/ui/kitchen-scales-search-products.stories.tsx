/*
 * Storybook entry for the search page with no products found; the text handed to onSearchPress is
 * logged as an action.
 */
import {
  KitchenScalesSearchProducts,
  type KitchenScalesSearchProductsProps,
} from './kitchen-scales-search-products';

export default {
  title: 'pages/KitchenScalesSearchProducts',
  component: KitchenScalesSearchProducts,
  args: {products: []},
  argTypes: {onSearchPress: {action: 'onSearchPress'}},
};

export const KitchenScalesSearchProductsStory = (args: KitchenScalesSearchProductsProps) => (
  <KitchenScalesSearchProducts {...args} />
);
