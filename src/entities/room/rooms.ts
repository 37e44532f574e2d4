/*
 * Keeps the account's rooms: a cloud answer is mapped to the app's own shape, then handed to the
 * event that replaces the stored list. A list equal to the former one keeps its identity, so its
 * readers aren't rendered again.
 */
import {replaceEqualDeep} from '@tanstack/react-query';
import {createEvent} from 'effector';
import type {Answers} from '@/shared/api';
import {list, record, type Shaped, text} from '@/shared/lib/shape';
import {createAppStore} from '@/shared/lib/store';

const room = record({id: text, name: text});

/** `LocalDevice.roomId` names one of these. */
export type Room = Shaped<typeof room>;

/**
 * Takes the complete list, since rooms left out of it are dropped.
 */
export const replaceRooms = createEvent<Room[]>();

/** The account's rooms as the cloud last listed them. */
export const $rooms = createAppStore<Room[]>([], {session: true, persist: 'rooms', shape: list(room)}).on(
  replaceRooms,
  replaceEqualDeep,
);

export const mapRoomsResponse = ({rooms}: Answers['getV1Rooms']): Room[] =>
  rooms.map(({id, roomName}) => ({id, name: roomName}));

export const mapRoomsToNames = (rooms: Room[]) => rooms.map(({name}) => name);

export const ROOMS_QUERY_KEYS = {list: () => ['rooms', 'list']};
