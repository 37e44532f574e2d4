import type {ComponentProps} from 'react';
import {ConnectDeviceAdded} from './connect-device-added';

export default {
  title: 'ui/pages/ConnectDeviceAdded',
  component: ConnectDeviceAdded,
  argTypes: {onContinue: {action: 'onContinue'}},
};

export const ConnectDeviceAddedStory = (args: ComponentProps<typeof ConnectDeviceAdded>) => (
  <ConnectDeviceAdded {...args} />
);
