/*
 * Presents the room picker in Storybook with three rooms and a selection that really moves.
 */
import {useState} from 'react';
import {DeviceRoomUpdate, type DeviceRoomUpdateProps} from './device-room-update';

export default {
  title: 'ui/pages/DeviceRoomUpdate',
  component: DeviceRoomUpdate,
  args: {
    rooms: [
      {id: '1', name: 'Кухня'},
      {id: '2', name: 'Спальня'},
      {id: '3', name: 'Коридор'},
    ],
    isRoomsLoading: false,
  },
};

/**
 * The state's props come after the spread, so they win over args of the same name.
 */
export const DeviceRoomUpdateStory = (args: DeviceRoomUpdateProps) => {
  const [activeRoomId, setActiveRoomId] = useState<string | null>('1');
  return <DeviceRoomUpdate {...args} activeRoomId={activeRoomId} onSelectRoom={setActiveRoomId} />;
};
