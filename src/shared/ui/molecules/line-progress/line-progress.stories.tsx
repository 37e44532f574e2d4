/*
 * Shows the bar in a padded card. The shares 30, 10 and 60 add up to 100 and so fill its width.
 */
import {BaseCard} from '../../atoms';
import {LineProgress, type LineProgressProps} from './line-progress';

export default {
  title: 'ui/molecules/LineProgress',
  component: LineProgress,
  args: {
    values: [
      {color: 'accent', valuePercent: 30},
      {color: 'info', valuePercent: 10},
      {color: 'success', valuePercent: 60},
    ],
  },
};

export const LineProgressStory = (args: LineProgressProps) => (
  <BaseCard p={64}>
    <LineProgress {...args} />
  </BaseCard>
);
