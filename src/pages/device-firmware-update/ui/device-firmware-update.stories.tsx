/*
 * Storybook entry for the firmware page in the state that offers an update, from version 1 to
 * version 2, with the install button ready.
 */
import {DeviceFirmwareUpdate, type DeviceFirmwareUpdateProps} from './device-firmware-update';

export default {
  title: 'ui/pages/DeviceFirmwareUpdate',
  component: DeviceFirmwareUpdate,
  args: {currentVersion: 1, newVersion: 2, hasUpdate: true, isLoading: false, isInstalling: false},
  argTypes: {installUpdate: {action: 'installUpdate'}},
};

export const DeviceFirmwareUpdateStory = (args: DeviceFirmwareUpdateProps) => (
  <DeviceFirmwareUpdate {...args} />
);
