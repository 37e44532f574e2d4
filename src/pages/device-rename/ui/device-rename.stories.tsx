/*
 * Presents the rename form in Storybook with a current name and one other name that is already
 * taken.
 */
import {DeviceRename, type DeviceRenameProps} from './device-rename';

export default {
  title: 'ui/pages/DeviceRename',
  component: DeviceRename,
  args: {deviceName: 'Чайник', existedDevices: ['Мультиварка'], isSendingData: false},
  argTypes: {onSaveDeviceNamePress: {action: 'onSaveDeviceNamePress'}},
};

export const DeviceRenameStory = (args: DeviceRenameProps) => <DeviceRename {...args} />;
