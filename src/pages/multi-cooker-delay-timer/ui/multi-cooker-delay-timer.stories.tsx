/*
 * Shows the delay timer page in Storybook with loading off, and logs what the form submits as an
 * action.
 */
import {MultiCookerDelayTimer, type MultiCookerDelayTimerProps} from './multi-cooker-delay-timer';

export default {
  title: 'ui/pages/MultiCookerDelayTimer',
  component: MultiCookerDelayTimer,
  args: {isLoading: false},
  argTypes: {onSubmit: {action: 'onSubmit'}},
};

export const MultiCookerDelayTimerStory = (args: MultiCookerDelayTimerProps) => (
  <MultiCookerDelayTimer {...args} />
);
