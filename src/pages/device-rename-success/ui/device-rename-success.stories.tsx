/*
 * Presents the page shown after a rename in Storybook, with its single button logged as an action.
 */
import type {ComponentProps} from 'react';
import {DeviceRenameSuccess} from './device-rename-success';

export default {
  title: 'ui/pages/DeviceRenameSuccess',
  component: DeviceRenameSuccess,
  argTypes: {onDone: {action: 'onDone'}},
};

export const DeviceRenameSuccessStory = (args: ComponentProps<typeof DeviceRenameSuccess>) => (
  <DeviceRenameSuccess {...args} />
);
