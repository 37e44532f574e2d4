import {useUnit} from 'effector-react';
import {DEVICES_QUERY_KEYS} from '@/entities/device';
import {connectingDevicesApi, keepOnce, roomApi} from '@/shared/api';
import {mutationHook, queryHook, useWait} from '@/shared/api/query';
import {snackOnFailure} from '@/shared/api/snack-on-failure';
import {$rooms, mapRoomsResponse, ROOMS_QUERY_KEYS, replaceRooms} from './rooms';

/** Fills the list that `useRooms` reads, and tells of a failure itself. */
export const useGetRooms = queryHook(() => ({
  queryKey: ROOMS_QUERY_KEYS.list(),
  queryFn: () => connectingDevicesApi.getV1Rooms(),
  fills: answer => replaceRooms(mapRoomsResponse(answer)),
  tellFailure: snackOnFailure('Ошибка загрузки списка комнат. Попробуйте ещё раз.'),
  staleTime: 0,
  gcTime: 0,
}));

/** The account's rooms. Whoever shows them waits until the phone keeps some, or the cloud has said that there are none. */
export const useRooms = () => {
  const listed = useGetRooms();
  const rooms = useUnit($rooms);
  return {
    rooms,
    /** The cloud has answered since the page opened. */
    isFresh: listed.isFetchedAfterMount && listed.isSuccess,
    refetch: listed.refetch,
    ...useWait(listed, rooms.length > 0),
  };
};

// Whoever changes the rooms hears of the success once the open screens have read them again.
const waitsFor = () => [ROOMS_QUERY_KEYS.list()];

export const usePostAddRoom = mutationHook({
  mutationFn: (roomName: string) =>
    keepOnce(`room ${roomName}`, {
      send: () => connectingDevicesApi.postV1Rooms({createUserRoomRequest: {roomName}}),
      isKept: async () => {
        const {data} = await connectingDevicesApi.getV1Rooms();
        return data.rooms.some(room => room.roomName === roomName);
      },
    }),
  waitsFor,
});

export const usePutUpdateRoom = mutationHook({
  mutationFn: ({id, name}: {id: string; name: string}) =>
    roomApi.putV1RoomsRoomId({roomId: id, updateRoomRequest: {name}}),
  waitsFor,
});

/** The cloud moves the room's devices to another. */
export const useDeleteRoom = mutationHook({
  mutationFn: (roomId: string) => roomApi.deleteV1RoomsRoomId({roomId}),
  waitsFor,
  invalidates: () => [DEVICES_QUERY_KEYS.list()],
});
