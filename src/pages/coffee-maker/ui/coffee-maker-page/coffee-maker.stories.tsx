import {CoffeeMaker, type CoffeeMakerProps} from './coffee-maker';

export default {
  title: 'ui/pages/CoffeeMaker',
  component: CoffeeMaker,
  args: {
    status: 'NOT_AVAILABLE',
    isAroma: false,
    hasSoundNotifications: false,
    isBlocked: false,
    isLoading: false,
    isSoundNotificationsAvailable: true,
    delayedHours: 6,
    delayedMinutes: 45,
  },
  argTypes: {
    status: {control: 'select', options: ['NOT_AVAILABLE', 'READY', 'DELAYED_START', 'ON']},
  },
};

export const CoffeeMakerStory = (args: CoffeeMakerProps) => <CoffeeMaker {...args} />;
