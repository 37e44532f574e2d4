import type {ComponentProps} from 'react';
import {ConnectDeviceListFailed} from './connect-device-list-failed';

export default {
  title: 'ui/pages/ConnectDeviceList/ConnectDeviceListFailed',
  component: ConnectDeviceListFailed,
  argTypes: {onRetry: {action: 'onRetry'}},
};

export const ConnectDeviceListFailedStory = (args: ComponentProps<typeof ConnectDeviceListFailed>) => (
  <ConnectDeviceListFailed {...args} />
);
