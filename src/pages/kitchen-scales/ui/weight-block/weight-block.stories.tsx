/*
 * Shows the weight block with sample totals; the weight is given in both units, so the unit can be
 * switched.
 */
import {WeightBlock, type WeightBlockProps} from './weight-block';

export default {
  title: 'ui/pages/kitchen-scales/WeightBlock',
  component: WeightBlock,
  args: {
    isLoading: false,
    unit: 'g',
    data: {protein: 45, fat: 13, carbohydrates: 23, weight: {g: 81, oz: 2.9}, calories: 21},
  },
};

export const WeightBlockStory = (args: WeightBlockProps) => <WeightBlock {...args} />;
