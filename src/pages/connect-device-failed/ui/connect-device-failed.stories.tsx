import type {ComponentProps} from 'react';
import {ConnectDeviceFailed} from './connect-device-failed';

export default {
  title: 'ui/pages/ConnectDeviceFailed',
  component: ConnectDeviceFailed,
  argTypes: {onConnectionRetry: {action: 'onConnectionRetry'}, onSupportClick: {action: 'onSupportClick'}},
};

export const ConnectDeviceFailedStory = (args: ComponentProps<typeof ConnectDeviceFailed>) => (
  <ConnectDeviceFailed {...args} />
);
