/*
 * Storybook entry for the edit page with grams as the unit; the args reach the page unchanged.
 */
import {KitchenScalesEditProduct, type KitchenScalesEditProductProps} from './kitchen-scales-edit-product';

export default {
  title: 'pages/KitchenScalesEditProduct',
  component: KitchenScalesEditProduct,
  args: {unit: 'g'},
};

export const KitchenScalesEditProductStory = (args: KitchenScalesEditProductProps) => (
  <KitchenScalesEditProduct {...args} />
);
