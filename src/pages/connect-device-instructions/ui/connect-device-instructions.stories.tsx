import type {ComponentProps} from 'react';
import {ConnectDeviceInstructions} from './connect-device-instructions';

export default {
  title: 'ui/pages/ConnectDeviceInstructions',
  component: ConnectDeviceInstructions,
  args: {
    title: 'В режиме ожидания',
    description: 'Нажмите и удерживайте кнопку включения, прибор подаст три коротких звуковых сигнала.',
    iconName: 'IconKettlePair',
  },
  argTypes: {onContinuePress: {action: 'onContinuePress'}},
};

export const ConnectDeviceInstructionsStory = (args: ComponentProps<typeof ConnectDeviceInstructions>) => (
  <ConnectDeviceInstructions {...args} />
);
