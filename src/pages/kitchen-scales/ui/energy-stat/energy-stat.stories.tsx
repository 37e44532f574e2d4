/*
 * Storybook entry for the energy card with shares of 30, 10 and 60 percent.
 */
import {EnergyStat, type EnergyStatProps} from './energy-stat';

export default {
  title: 'ui/pages/kitchen-scales/EnergyStat',
  component: EnergyStat,
  args: {data: {proteinPercent: 30, fatPercent: 10, carbohydratesPercent: 60}},
};

export const EnergyStatStory = (args: EnergyStatProps) => <EnergyStat {...args} />;
