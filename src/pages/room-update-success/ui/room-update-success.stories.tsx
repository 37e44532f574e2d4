/*
 * Shows the page in Storybook and logs onDone; its texts are fixed, so no args are needed.
 */
import type {ComponentProps} from 'react';
import {RoomUpdateSuccess} from './room-update-success';

export default {
  title: 'ui/pages/RoomUpdateSuccess',
  component: RoomUpdateSuccess,
  argTypes: {onDone: {action: 'onDone'}},
};

export const RoomUpdateSuccessStory = (args: ComponentProps<typeof RoomUpdateSuccess>) => (
  <RoomUpdateSuccess {...args} />
);
