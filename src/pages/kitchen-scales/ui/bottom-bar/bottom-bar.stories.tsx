/*
 * Storybook entry for the bar, ready and not loading, with 232323 ounces; both callbacks are
 * logged as actions.
 */
import {BottomBar, type BottomBarProps} from './bottom-bar';

export default {
  title: 'ui/pages/kitchen-scales/BottomBar',
  component: BottomBar,
  args: {state: 'READY', isLoading: false, units: 'oz', weight: 232323},
  argTypes: {onAddProduct: {action: 'onAddProduct'}, onReconnect: {action: 'onReconnect'}},
};

export const BottomBarStory = (args: BottomBarProps) => <BottomBar {...args} />;
