import {replaceEqualDeep} from '@tanstack/react-query';
import {createEvent} from 'effector';
import type {Answers} from '@/shared/api';
import {createAppStore} from '@/shared/lib/store';

/** `LocalDevice.roomId` names one of these. */
export type Room = {id: string; name: string};

export const replaceRooms = createEvent<Room[]>();

/** The account's rooms as the cloud last listed them. */
export const $rooms = createAppStore<Room[]>([], {session: true, persist: 'rooms'}).on(
  replaceRooms,
  replaceEqualDeep,
);

export const mapRoomsResponse = ({rooms = []}: Partial<Answers['getV1Rooms']>): Room[] =>
  rooms.map(({id, roomName}) => ({id, name: roomName}));

export const mapRoomsToNames = (rooms: Room[]) => rooms.map(({name}) => name);

export const ROOMS_QUERY_KEYS = {list: () => ['rooms', 'list']};
