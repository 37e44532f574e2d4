import type {ComponentProps} from 'react';
import {ConnectDeviceDeviceManagementInstruction} from './connect-device-device-management-instruction';

export default {
  title: 'ui/pages/ConnectDeviceDeviceManagementInstruction',
  component: ConnectDeviceDeviceManagementInstruction,
  argTypes: {onInstructionPress: {action: 'onInstructionPress'}, onSkipPress: {action: 'onSkipPress'}},
};

export const ConnectDeviceDeviceManagementInstructionStory = (
  args: ComponentProps<typeof ConnectDeviceDeviceManagementInstruction>,
) => <ConnectDeviceDeviceManagementInstruction {...args} />;
