/*
 * Presents the menu of control methods in Storybook. The page takes nothing but handlers, so there
 * are no args to set, and a press shows up as a logged action.
 */
import {DeviceManagement, type DeviceManagementProps} from './device-management';

export default {
  title: 'ui/pages/DeviceManagement',
  component: DeviceManagement,
  argTypes: {
    onDeviceManagementGatewayPress: {action: 'onDeviceManagementGatewayPress'},
    onDeviceManagementAlicePress: {action: 'onDeviceManagementAlicePress'},
    onDeviceManagementMarusiaPress: {action: 'onDeviceManagementMarusiaPress'},
    onDeviceManagementSberSalutPress: {action: 'onDeviceManagementSberSalutPress'},
  },
};

export const DeviceManagementStory = (args: DeviceManagementProps) => <DeviceManagement {...args} />;
