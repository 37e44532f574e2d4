/*
 * Shows the window cleaner page in Storybook, at first switched on and running `AUTO_DOWN_LTR`.
 * The controls offer five statuses and ten programs; `isLoading` has no preset, so the page is
 * drawn and not its skeleton.
 */
import {Wiper, type WiperProps} from './wiper';

export default {
  title: 'ui/pages/Wiper',
  component: Wiper,
  args: {status: 'ON', direction: 'AUTO_DOWN_LTR'},
  argTypes: {
    status: {
      control: 'select',
      options: ['NOT_AVAILABLE', 'READY', 'ON', 'POWER_LOSS', 'NO_SURFACE'],
    },
    direction: {
      control: 'select',
      options: [
        'WAITING',
        'AUTO_TOP_LTR',
        'AUTO_DOWN_LTR',
        'AUTO_DOWN_RTL',
        'UP',
        'DOWN',
        'LEFT',
        'RIGHT',
        'PAUSE',
        'STOP',
      ],
    },
    onChangeDirection: {action: 'onChangeDirection'},
    onProgramStop: {action: 'onProgramStop'},
    onReconnect: {action: 'onReconnect'},
  },
};

export const WiperStory = (args: WiperProps) => <Wiper {...args} />;
