/*
 * Storybook entry for the page, which starts with grams; the story hands its args to the page
 * unchanged.
 */
import {
  KitchenScalesAddProductPage,
  type KitchenScalesAddProductPageProps,
} from './kitchen-scales-add-product';

export default {
  title: 'pages/KitchenScalesAddProductPage',
  component: KitchenScalesAddProductPage,
  args: {unit: 'g'},
};

export const KitchenScalesAddProductPageStory = (args: KitchenScalesAddProductPageProps) => (
  <KitchenScalesAddProductPage {...args} />
);
