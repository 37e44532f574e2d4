/*
 * Presents the Alice instruction page in Storybook, reading the prop types off the component
 * because its module exports none.
 */
import type {ComponentProps} from 'react';
import {DeviceManagementAlice} from './device-management-alice';

export default {
  title: 'ui/pages/DeviceManagementAlice',
  component: DeviceManagementAlice,
  argTypes: {
    onToSmartHomeAppPress: {action: 'onToSmartHomeAppPress'},
  },
};

export const DeviceManagementAliceStory = (args: ComponentProps<typeof DeviceManagementAlice>) => (
  <DeviceManagementAlice {...args} />
);
