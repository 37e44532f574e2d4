/*
 * Shows the room choice page in Storybook with fifteen loaded rooms, ids '1' to '15', enough to
 * make a long list, and logs the three callbacks as actions.
 */
import {RoomSelect, type RoomSelectProps} from './room-select';

export default {
  title: 'ui/pages/RoomSelect',
  component: RoomSelect,
  args: {
    rooms: Array.from({length: 15}, (_, index) => ({id: String(index + 1), name: `Комната ${index + 1}`})),
    isRoomsLoading: false,
  },
  argTypes: {
    onSelectRoom: {action: 'onSelectRoom'},
    onAddRoomPress: {action: 'onAddRoomPress'},
    setSubmitButton: {action: 'setSubmitButton'},
  },
};

export const RoomSelectStory = (args: RoomSelectProps) => <RoomSelect {...args} />;
