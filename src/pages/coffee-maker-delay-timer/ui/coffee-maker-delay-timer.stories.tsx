import {CoffeeMakerDelayTimer, type CoffeeMakerDelayTimerProps} from './coffee-maker-delay-timer';

export default {
  title: 'ui/pages/CoffeeMakerDelayTimer',
  component: CoffeeMakerDelayTimer,
  args: {isLoading: false},
  argTypes: {onSubmit: {action: 'onSubmit'}},
};

export const CoffeeMakerDelayTimerStory = (args: CoffeeMakerDelayTimerProps) => (
  <CoffeeMakerDelayTimer {...args} />
);
