import type {ComponentProps} from 'react';
import {ConnectDeviceAliceInstruction} from './connect-device-alice-instruction';

export default {
  title: 'ui/pages/ConnectDeviceAliceInstruction',
  component: ConnectDeviceAliceInstruction,
  argTypes: {
    onToSmartHomeAppPress: {action: 'onToSmartHomeAppPress'},
    onContinue: {action: 'onContinue'},
  },
};

export const ConnectDeviceAliceInstructionStory = (
  args: ComponentProps<typeof ConnectDeviceAliceInstruction>,
) => <ConnectDeviceAliceInstruction {...args} />;
