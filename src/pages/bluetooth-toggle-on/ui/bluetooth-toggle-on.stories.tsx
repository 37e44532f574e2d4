import {BluetoothToggleOn, type BluetoothToggleOnProps} from './bluetooth-toggle-on';

export default {
  title: 'ui/pages/BluetoothToggleOn',
  component: BluetoothToggleOn,
  argTypes: {onBluetoothToggle: {action: 'onBluetoothToggle'}, onReject: {action: 'onReject'}},
};

export const BluetoothToggleOnStory = (args: BluetoothToggleOnProps) => <BluetoothToggleOn {...args} />;
