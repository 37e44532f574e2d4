/*
 * Renders a query hook against a faked cloud and counts two things apart: the calls of `onSuccess`
 * and the draws of the component. The hooks run under the app's own `queryClient`, so cached
 * answers are state that the tests share and have to clear.
 */
import {QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {connectingDevicesApi, deviceApi, initDefaultErrorHandlers} from '@/shared/api';
import {fakeCloud} from '@/shared/api/fake-cloud';
import {mutationHook, pagedQueryHook, queryClient, queryHook, untilShortPage, untilTotal} from '.';

const wrapper = ({children}: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

const useRooms = queryHook(() => ({queryKey: ['rooms'], queryFn: () => connectingDevicesApi.getV1Rooms()}));

const usePostRoom = mutationHook({
  mutationFn: (roomName: string) => connectingDevicesApi.postV1Rooms({createUserRoomRequest: {roomName}}),
  waitsFor: () => [['rooms']],
});

const sayTryLater = jest.fn();

beforeEach(() => {
  initDefaultErrorHandlers({408: sayTryLater});
  sayTryLater.mockClear();
});

// Without this the rooms cached by one test would still be there for the next.
afterEach(() => act(() => queryClient.clear()));

test('every fetch calls back, but an answer that changes nothing draws nothing', async () => {
  fakeCloud(() => ({data: {rooms: []}}));
  const onSuccess = jest.fn();
  const draw = jest.fn();
  const {result} = renderHook(
    () => {
      const {data, refetch} = useRooms({onSuccess});
      // Stands in the body of the rendered hook, so its calls count the draws.
      draw(data);
      return refetch;
    },
    {wrapper},
  );
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
  // Taken only after the first answer, since loading draws too; what counts is that the refetch
  // adds none.
  const draws = draw.mock.calls.length;
  await act(() => result.current());
  expect(onSuccess.mock.calls).toEqual([
    [{status: 200, data: {rooms: []}}],
    [{status: 200, data: {rooms: []}}],
  ]);
  expect(draw).toHaveBeenCalledTimes(draws);
});
