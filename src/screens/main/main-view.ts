import type {LocalDevice} from '@/entities/device';
import type {Room} from '@/entities/room';

type Account = {
  devices: LocalDevice[];
  rooms: Room[];
  /** The room that the user chose; null for all. */
  chosenRoomId: string | null;
};

/** What the main screen shows. A room that has gone gives way to all rooms. */
export const viewOf = ({devices, rooms, chosenRoomId}: Account) => {
  const isRoom = (wanted: string | null) => rooms.some(({id}) => id === wanted);
  const activeRoomId = isRoom(chosenRoomId) ? chosenRoomId : null;
  const hasOutsider = devices.some(({roomId}) => !isRoom(roomId));
  return {
    activeRoomId,
    hasTabs: devices.length > 0 && (rooms.length > 1 || (rooms.length === 1 && hasOutsider)),
    devices: activeRoomId === null ? devices : devices.filter(({roomId}) => roomId === activeRoomId),
    totalDevices: devices.length,
  };
};
