/*
 * Presents the Marusia instruction page in Storybook, with the button's handler logged as an
 * action and the prop types read off the component.
 */
import type {ComponentProps} from 'react';
import {DeviceManagementMarusia} from './device-management-marusia';

export default {
  title: 'ui/pages/DeviceManagementMarusia',
  component: DeviceManagementMarusia,
  argTypes: {
    onToMarusiaAppPress: {action: 'onToMarusiaAppPress'},
  },
};

export const DeviceManagementMarusiaStory = (args: ComponentProps<typeof DeviceManagementMarusia>) => (
  <DeviceManagementMarusia {...args} />
);
