import {QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {fakeCloud} from '@/shared/api/fake-cloud';
import {queryClient} from '@/shared/api/query';
import {$notifications} from '@/shared/lib/snack';
import {useDeleteRoom, useRooms} from '.';

const wrapper = ({children}: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

afterEach(() => act(() => queryClient.clear()));

test('rooms that can not be read are told of once, and nobody takes them for none', async () => {
  fakeCloud(() => ({status: 403}));
  const {result} = renderHook(() => [useRooms(), useRooms()], {wrapper});
  await waitFor(() =>
    expect($notifications.getState().map(({payload}) => payload.message)).toEqual([
      'Ошибка загрузки списка комнат. Попробуйте ещё раз.',
    ]),
  );
  expect(result.current).toMatchObject([{isLoading: true}, {isLoading: true}]);
});

test('a deleted room is gone from the open screens by the time they hear of it', async () => {
  let rooms = [
    {id: '1', roomName: 'Кухня'},
    {id: '2', roomName: 'Спальня'},
  ];
  fakeCloud(({request}) => {
    if (request.startsWith('DELETE')) rooms = rooms.slice(1);
    return {data: {rooms}};
  });
  const {result} = renderHook(() => ({list: useRooms(), removal: useDeleteRoom()}), {wrapper});
  await waitFor(() => expect(result.current.list.rooms).toHaveLength(2));
  await act(() => result.current.removal.mutateAsync('1'));
  expect(result.current.list.rooms).toEqual([{id: '2', name: 'Спальня'}]);
});
