/*
 * Storybook entry for the scales page with 233 grams on the scale and twenty products that have
 * been weighed.
 */
import {KitchenScalesPage, type KitchenScalesPageProps} from './kitchen-scales-page';

/**
 * The index is both id and name, so the ids differ while the nutrition is the same.
 */
const products = Array.from({length: 20}, (_, n) => ({
  id: String(n),
  name: String(n),
  calories: 2,
  proteinGrams: 3,
  fatGrams: 4,
  carbohydratesGrams: 2,
  source: 'SHARED',
  weight: {g: 238, oz: 10},
}));

export default {
  title: 'ui/pages/kitchen-scales/KitchenScalesPage',
  component: KitchenScalesPage,
  args: {deviceId: 'story', products, weight: 233, unit: 'g'},
};

export const KitchenScalesPageStory = (args: KitchenScalesPageProps) => <KitchenScalesPage {...args} />;
