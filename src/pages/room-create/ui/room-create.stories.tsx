/*
 * Shows the room form with three names already in use, and logs the submitted values.
 */
import {RoomCreate, type RoomCreateProps} from './room-create';

export default {
  title: 'ui/pages/RoomCreate',
  component: RoomCreate,
  args: {existedRoomNames: ['Room1', 'Room2', 'Room3']},
  argTypes: {onSetName: {action: 'onSetName'}},
};

export const RoomCreateStory = (args: RoomCreateProps) => <RoomCreate {...args} />;
