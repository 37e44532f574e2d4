/*
 * Presents the gateway page in Storybook with an empty device list, which leaves the list's
 * heading above the panel with the button.
 */
import {DeviceManagementGateway, type DeviceManagementGatewayProps} from './device-management-gateway';

export default {
  title: 'ui/pages/DeviceManagementGateway',
  component: DeviceManagementGateway,
  args: {deviceList: []},
  argTypes: {
    onSelectDevice: {action: 'onSelectDevice'},
    onInstructionPress: {action: 'onInstructionPress'},
  },
};

export const DeviceManagementGatewayStory = (args: DeviceManagementGatewayProps) => (
  <DeviceManagementGateway {...args} />
);
