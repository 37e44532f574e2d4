/*
 * Runs the room hooks with the app's real query client against a fake cloud, once for a list that
 * fails to load and once for a deletion. The hooks fill stores outside React, so what they show is
 * checked after the queries settle.
 */
import {QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {fakeCloud} from '@/shared/api/fake-cloud';
import {queryClient} from '@/shared/api/query';
import {$notifications, cancelSnack} from '@/shared/lib/snack';
import {useDeleteRoom, useRooms} from '.';

const wrapper = ({children}: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

// The client is shared by the tests: a cached answer or error would otherwise carry over to the
// next one.
afterEach(() => act(() => queryClient.clear()));

test.each([
  [403, 'Ошибка загрузки списка комнат. Попробуйте ещё раз.'],
  [500, undefined],
])(
  'rooms that can not be read (%i) are told of once, and can be asked for again',
  async (status, message) => {
    cancelSnack();
    fakeCloud(() => ({status}));
    // Two readers share one query, so its failure must give one message, not two.
    const {result} = renderHook(() => [useRooms(), useRooms()], {wrapper});
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    expect($notifications.getState().map(({payload}) => payload.message)).toEqual(message ? [message] : []);
    expect(result.current.map(({onRetry}) => typeof onRetry)).toEqual(['function', 'function']);
  },
);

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
  // Awaiting the send is enough: it resolves after the list has been read again, so no further
  // wait is needed.
  await act(() => result.current.removal.send('1'));
  expect(result.current.list.rooms).toEqual([{id: '2', name: 'Спальня'}]);
});
