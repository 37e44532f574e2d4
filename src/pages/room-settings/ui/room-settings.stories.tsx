/*
 * Shows the room settings page in Storybook with three loaded rooms and no refresh under way.
 * onRetry is left out, so an emptied list gets no retry block.
 */
import {RoomSettings, type RoomSettingsProps} from './room-settings';

export default {
  title: 'ui/pages/RoomSettings',
  component: RoomSettings,
  args: {
    rooms: [
      {id: '1', name: 'Комната 1'},
      {id: '2', name: 'Кухня'},
      {id: '3', name: 'Коридор'},
    ],
    isRoomsLoading: false,
    isRefreshing: false,
  },
  argTypes: {
    onRefresh: {action: 'onRefresh'},
    onAddRoomPress: {action: 'onAddRoomPress'},
    onRoomPress: {action: 'onRoomPress'},
  },
};

export const RoomSettingsStory = (args: RoomSettingsProps) => <RoomSettings {...args} />;
