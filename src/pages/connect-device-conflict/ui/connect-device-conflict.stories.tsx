import type {ComponentProps} from 'react';
import {ConnectDeviceConflict} from './connect-device-conflict';

export default {
  title: 'ui/pages/ConnectDeviceConflict',
  component: ConnectDeviceConflict,
  argTypes: {onConnectAnother: {action: 'onConnectAnother'}, onControlDevice: {action: 'onControlDevice'}},
};

export const ConnectDeviceConflictStory = (args: ComponentProps<typeof ConnectDeviceConflict>) => (
  <ConnectDeviceConflict {...args} />
);
