/*
 * Storybook entry for the regular header in ounces with fixed sums; the presses for choosing,
 * clearing and searching are logged as actions.
 */
import {Header, type HeaderProps} from './header';

export default {
  title: 'Header',
  component: Header,
  args: {
    variant: 'regular',
    unit: 'oz',
    energyBlockData: {proteinPercent: 33, fatPercent: 18, carbohydratesPercent: 22},
    weightBlockData: {protein: 44, fat: 22, carbohydrates: 3, weight: {g: 122, oz: 4.3}, calories: 23},
  },
  argTypes: {
    onChoice: {action: 'onChoice'},
    onClearAll: {action: 'onClearAll'},
    onSearch: {action: 'onSearch'},
  },
};

export const HeaderStory = (args: HeaderProps) => <Header {...args} />;
