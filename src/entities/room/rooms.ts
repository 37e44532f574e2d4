import type {Answers} from '@/shared/api';

/** `LocalDevice.roomId` names one of these. */
export type Room = {id: string; name: string};

export const mapRoomsResponse = ({rooms = []}: Partial<Answers['getV1Rooms']>): Room[] =>
  rooms.map(({id, roomName}) => ({id, name: roomName}));

export const mapRoomsToNames = (rooms: Room[]) => rooms.map(({name}) => name);

export const ROOMS_QUERY_KEYS = {list: () => ['rooms', 'list']};
