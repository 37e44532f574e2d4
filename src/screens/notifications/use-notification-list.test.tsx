/*
 * Tests useNotificationList against a fake cloud. openList serves an inbox in pages of 20 and
 * holds deletions back until cloud.answer is called, so a test can look at the list while they are
 * still under way. The test of the last deletion builds its own cloud to control the order of the
 * answers. All share one queryClient, which is cleared after each test so that no cached list
 * leaks into the next.
 */
import {QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {usePutNotifications} from '@/entities/notifications';
import {fakeCloud} from '@/shared/api/fake-cloud';
import {queryClient} from '@/shared/api/query';
import {useNotificationList} from './use-notification-list';

const wrapper = ({children}: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

const ids = (list: {id: string}[]) => list.map(({id}) => id);

/** A cloud with so many notifications, which answers a deletion only when it is told to. */
const openList = async (count: number) => {
  const cloud = {
    inbox: Array.from({length: count}, (_, index) => ({
      id: String(index),
      broadcastId: `broadcast ${index}`,
      isRead: false,
      createDate: new Date(Date.UTC(2027, 0, 1) - index).toISOString(),
    })),
    kept: [] as string[],
    answer: () => {},
  };
  // The executor runs at once, so answer is the resolver before any request is made. One call
  // frees every deletion, both those waiting and those still to come.
  const told = new Promise<void>(done => (cloud.answer = done));
  const sent = fakeCloud(async ({request}) => {
    const {searchParams} = new URL(request.split(' ')[1] ?? '');
    if (request.startsWith('PUT')) return {};
    if (request.startsWith('DELETE')) {
      await told;
      const id = searchParams.get('notificationId') ?? '';
      // A kept id fails and stays in the inbox.
      if (cloud.kept.includes(id)) return {status: 500};
      cloud.inbox = cloud.inbox.filter(one => one.id !== id);
      return {};
    }
    const offset = Number(searchParams.get('offset'));
    return {data: {notifications: cloud.inbox.slice(offset, offset + 20), total: cloud.inbox.length}};
  });
  const {result} = renderHook(() => ({...useNotificationList(), read: usePutNotifications().send}), {
    wrapper,
  });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  return {cloud, sent, result};
};

afterEach(() => act(() => queryClient.clear()));

test('pages follow one another to the last, and what is read or deleted changes without another fetch', async () => {
  const {cloud, sent, result} = await openList(45);
  // The first page brought 20, so two more loads give 40 and then all 45.
  for (const loaded of [40, 45]) {
    act(() => void result.current.loadMore());
    await waitFor(() => expect(result.current.notifications).toHaveLength(loaded));
  }
  act(() => {
    // One is marked by its own id and one by its broadcast; both must be found in the loaded
    // pages.
    result.current.read({notificationId: '30'});
    result.current.read({broadcastId: 'broadcast 31'});
  });
  act(() => void result.current.remove('7'));
  // The notification has to vanish while the cloud still withholds its answer.
  await waitFor(() => expect(ids(result.current.notifications)).not.toContain('7'));
  cloud.answer();
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  act(() => void result.current.loadMore());
  // The offset follows what is left after the deletion: 45 less 1 is 44.
  await waitFor(() => expect(sent.at(-1)?.request).toContain('offset=44'));

  const isRead = new Map(result.current.notifications.map(one => [one.id, one.isRead]));
  // Number 32 was not marked and shows that its neighbours' marks did not spread.
  expect([30, 31, 32].map(id => isRead.get(String(id)))).toEqual([true, true, false]);
  // The map is keyed by id, so this counts distinct notifications.
  expect(isRead.size).toBe(44);
  const lists = sent.filter(({request}) => request.startsWith('GET'));
  // No offset appears twice, so neither the read marks nor the deletion fetched a page again.
  expect(lists.map(({request}) => request.match(/offset=\d+/)?.[0])).toEqual([
    'offset=0',
    'offset=20',
    'offset=40',
    'offset=44',
  ]);
});

test('all are deleted at once: each stays away, and one that the cloud keeps comes back', async () => {
  const {cloud, result} = await openList(25);
  cloud.kept = ['3'];
  act(() => {
    for (const {id} of result.current.notifications) result.current.remove(id);
  });
  await waitFor(() => expect(ids(result.current.notifications)).not.toContain('0'));
  cloud.answer();
  // The first page held 0 to 19, of which only 3 returns. The five that were not loaded, 20 to 24,
  // arrive without a call to loadMore.
  await waitFor(() => expect(ids(result.current.notifications)).toEqual(['3', '20', '21', '22', '23', '24']));
});

test.each([
  ['together with', 0],
  ['before', 100],
])('nobody waits on when the last one is deleted %s an empty next page', async (_, msBetween) => {
  jest.useFakeTimers();
  let inbox = ['0', '1'].map(id => ({id, isRead: false, createDate: '2027-01-01T09:00:00Z'}));
  const answers: (() => void)[] = [];
  const sent = fakeCloud(async ({request}) => {
    const {searchParams} = new URL(request.split(' ')[1] ?? '');
    // The answer is put together before the wait and the deletion applied after it, so a page
    // asked for earlier still reports the old inbox when it is let through.
    const answer = {notifications: inbox.slice(Number(searchParams.get('offset'))), total: inbox.length};
    if (sent.length > 1) await new Promise<void>(done => answers.push(done));
    // A request without a notificationId compares each id with null and removes none.
    inbox = inbox.filter(({id}) => id !== searchParams.get('notificationId'));
    return {data: answer};
  });
  const {result} = renderHook(useNotificationList, {wrapper});
  const pass = () => act(() => jest.advanceTimersByTimeAsync(100));
  await pass();
  for (const id of ['0', '1']) {
    act(() => void result.current.remove(id));
    await pass();
    // Only the first round lets an answer through; what is asked after that waits for the loop
    // below.
    if (id === '0') answers.pop()?.();
    await pass();
  }
  // With 0 the answers go out in reverse, the latest request first; with 100 they go in the order
  // of asking, with time passing between them.
  const inOrder = msBetween === 0 ? answers.toReversed() : answers;
  for (const answer of inOrder) {
    answer();
    // Each await lets pending promise callbacks run while the fake clock stands still, so the work
    // behind an answer can finish.
    for (let turn = 0; turn < 100; turn += 1) await null; // nothing is drawn in between
    if (msBetween > 0) await pass();
  }
  await pass();
  // Lets through a request that may have been made meanwhile; resolving a promise twice does
  // nothing.
  answers.at(-1)?.();
  await pass();
  expect(result.current).toMatchObject({notifications: [], isLoading: false});
  jest.useRealTimers();
});

test('a list that could not be had is neither loading nor empty', async () => {
  fakeCloud(() => ({status: 422}));
  const {result} = renderHook(useNotificationList, {wrapper});
  // While the answer is awaited there is loading and no retry; after the 422 it is the other way
  // round.
  expect(result.current).toMatchObject({isLoading: true, onRetry: undefined});
  await waitFor(() => expect(result.current.onRetry).toBeDefined());
  expect(result.current.isLoading).toBe(false);
});
