/*
 * Shows a charge figure with an icon before it, in a card without a set width.
 */
import {Icon} from '../../atoms';
import {StatCard, type StatCardProps} from './stat-card';

export default {
  title: 'ui/molecules/StatCard',
  component: StatCard,
  args: {caption: 'Заряд', value: '89%', icon: <Icon name="IconLightOn" size={16} />},
};

export const StatCardStory = (args: StatCardProps) => <StatCard {...args} />;
