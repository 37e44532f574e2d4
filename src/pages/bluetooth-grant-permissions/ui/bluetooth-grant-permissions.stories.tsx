import type {ComponentProps} from 'react';
import {BluetoothGrantPermission} from './bluetooth-grant-permissions';

export default {
  title: 'ui/pages/BluetoothGrantPermission',
  component: BluetoothGrantPermission,
  argTypes: {
    onPermissionRequest: {action: 'onPermissionRequest'},
    onReject: {action: 'onReject'},
  },
};

export const BluetoothGrantPermissionStory = (args: ComponentProps<typeof BluetoothGrantPermission>) => (
  <BluetoothGrantPermission {...args} />
);
