/*
 * Draws the hooks over the app's own query client and a fake cloud, and checks both the requests
 * and what the hooks show while these are under way. The client is shared by the tests, so it is
 * cleared after each.
 */
import {QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {fakeCloud} from '@/shared/api/fake-cloud';
import {queryClient} from '@/shared/api/query';
import {
  useDeleteDevices,
  useDevice,
  useGetDevices,
  useLeavingGuests,
  usePutDeviceRoom,
  useShareDeviceDeleteUser,
} from '.';

const wrapper = ({children}: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

afterEach(() => act(() => queryClient.clear()));

test('a removal that the cloud refuses reads the list again, and every page sees what came', async () => {
  // One answer for each reading of the list: the second name can only come from a second GET.
  const answers = ['Чайник', 'Чайник Анны'].map(name => [
    {id: 'a', modelType: 'K1', categoryType: 'KETTLE', name},
  ]);
  const sent = fakeCloud(({request}) =>
    request.startsWith('DELETE') ? {status: 404} : {data: {devices: answers.shift()}},
  );
  const {result} = renderHook(
    () => ({list: useGetDevices(), removal: useDeleteDevices(), device: useDevice('a')}),
    {wrapper},
  );
  await waitFor(() => expect(result.current.device?.name).toBe('Чайник'));
  // The refusal skips `onSuccess`, so the device stays in the store until the reading from
  // `onSettled` replaces it.
  act(() => void result.current.removal.send('a'));
  await waitFor(() => expect(result.current.device?.name).toBe('Чайник Анны'));
  expect(sent.map(({request}) => request.replace(/ .*v1/, ' '))).toEqual([
    'GET /devices',
    'DELETE /devices?id=a',
    'GET /devices',
  ]);
});

test('whoever chooses a room to and fro has the last one, however slow the cloud is', async () => {
  // Each answer comes a turn late, so all three choices are made before the first is answered.
  const sent = fakeCloud(() => new Promise(resolve => setImmediate(resolve, {})));
  const {result} = renderHook(() => usePutDeviceRoom(), {wrapper});
  const choices = ['bedroom', 'kitchen', 'bedroom'].map(roomId => ({deviceId: 'a', roomId}));
  await act(() => Promise.all(choices.map(choice => result.current.send(choice))));
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  // The shared `scope` sends them one after another, so the cloud ends with the room pressed last.
  expect(sent.map(({body}) => JSON.parse(String(body)).roomId)).toEqual(['bedroom', 'kitchen', 'bedroom']);
});

test('of several guests who are removed at once each is seen to leave', async () => {
  // Holds the answers back, so that the test decides when each removal ends.
  const answers: (() => void)[] = [];
  fakeCloud(() => new Promise(done => answers.push(() => done({}))));
  const {result} = renderHook(
    () => ({remove: useShareDeviceDeleteUser().send, leaving: useLeavingGuests('a')}),
    {wrapper},
  );
  for (const guest of ['Борис', 'Вера'])
    act(() => void result.current.remove({deviceId: 'a', userId: guest}));
  await waitFor(() => expect(result.current.leaving).toEqual(['Борис', 'Вера']));
  // A guest is seen leaving before the request need have reached the cloud. Without this wait
  // `answers[0]` could be missing, and the call below would silently do nothing.
  await waitFor(() => expect(answers).toHaveLength(2));
  answers[0]?.();
  await waitFor(() => expect(result.current.leaving).toEqual(['Вера']));
  answers[1]?.();
  await waitFor(() => expect(result.current.leaving).toEqual([]));
});
