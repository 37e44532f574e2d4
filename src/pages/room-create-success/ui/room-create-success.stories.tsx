/*
 * Shows the success page, taking its prop types from the component itself, and logs onDone.
 */
import type {ComponentProps} from 'react';
import {RoomCreateSuccess} from './room-create-success';

export default {
  title: 'ui/pages/RoomCreateSuccess',
  component: RoomCreateSuccess,
  argTypes: {onDone: {action: 'onDone'}},
};

export const RoomCreateSuccessStory = (args: ComponentProps<typeof RoomCreateSuccess>) => (
  <RoomCreateSuccess {...args} />
);
