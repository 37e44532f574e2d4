import type {ComponentProps} from 'react';
import {BluetoothToggleOn} from './bluetooth-toggle-on';

export default {
  title: 'ui/pages/BluetoothToggleOn',
  component: BluetoothToggleOn,
  argTypes: {
    onBluetoothToggle: {action: 'onBluetoothToggle'},
    onReject: {action: 'onReject'},
  },
};

export const BluetoothToggleOnStory = (args: ComponentProps<typeof BluetoothToggleOn>) => (
  <BluetoothToggleOn {...args} />
);
