/*
 * Storybook entry for naming a new device, with a current name and three names already taken; the
 * submitted name is logged as an action.
 */
import {ConnectDeviceRename, type ConnectDeviceRenameProps} from './connect-device-rename';

export default {
  title: 'ui/pages/ConnectDeviceRename',
  component: ConnectDeviceRename,
  args: {deviceName: 'Device', existedDeviceNames: ['Device1', 'Device2', 'Device3']},
  argTypes: {onSetName: {action: 'onSetName'}},
};

export const ConnectDeviceRenameStory = (args: ConnectDeviceRenameProps) => <ConnectDeviceRename {...args} />;
