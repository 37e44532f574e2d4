/*
 * Runs the query and mutation hooks against the app's own `queryClient`, with `fakeCloud`
 * answering in place of the network. A test gives the fake a function that answers requests or
 * holds them back, renders hooks inside `wrapper`, and checks what was sent, drawn, called back or
 * said. The list that `fakeCloud` returns grows with the requests, so its length counts them and
 * can also choose the next answer. Cache and messages are shared between the tests and have to be
 * emptied around each.
 */
import {QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {AppState, type AppStateStatus} from 'react-native';
import {apiErrorGuard, connectingDevicesApi, deviceApi, roomApi} from '@/shared/api';
import {fakeCloud} from '@/shared/api/fake-cloud';
import {useRefreshing} from '@/shared/api/use-refreshing';
import {fakeScreen} from '@/shared/lib/navigation/fake-screen';
import {$notifications, cancelSnack} from '@/shared/lib/snack';
import {joinWaits, mutationHook, pagedQueryHook, queryClient, queryHook, useWait} from '.';
import {nextOffset} from './paged-query-hook';

/**
 * With the real client, its retries, its interval of 15 s and its cache callbacks are under test
 * too.
 */
const wrapper = ({children}: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

const useRooms = queryHook(() => ({queryKey: ['rooms'], queryFn: () => connectingDevicesApi.getV1Rooms()}));

/**
 * Shares the key of `useRooms`: where both are rendered, a successful post reads the rooms again
 * before the caller hears of it.
 */
const usePostRoom = mutationHook({
  mutationFn: (roomName: string) => connectingDevicesApi.postV1Rooms({createUserRoomRequest: {roomName}}),
  waitsFor: () => [['rooms']],
});

// Messages outlive a test, and `said` counts all that are there.
beforeEach(() => cancelSnack());

// Without this the next test would find rooms in the cache, and its first counts of requests and
// callbacks would be off.
afterEach(() => act(() => queryClient.clear()));

test('every fetch calls back, but an answer that changes nothing draws nothing', async () => {
  fakeCloud(() => ({data: {rooms: []}}));
  const onSuccess = jest.fn();
  const draw = jest.fn();
  const {result} = renderHook(
    () => {
      const {data, refetch} = useRooms({onSuccess});
      draw(data);
      return refetch;
    },
    {wrapper},
  );
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
  // Taken after the first answer has been drawn. The second answer is equal, so the library keeps
  // the old `data` object, and the hook reads nothing else that changes during a fetch.
  const draws = draw.mock.calls.length;
  await act(() => result.current());
  expect(onSuccess.mock.calls).toEqual([
    [{status: 200, data: {rooms: []}}],
    [{status: 200, data: {rooms: []}}],
  ]);
  expect(draw).toHaveBeenCalledTimes(draws);
});

test('an answer fills its store once, and none that a newer one has overtaken', async () => {
  // Holds the answers back, in the order of the requests, so that the test can let a later one
  // arrive first.
  const answers: ((id: string) => void)[] = [];
  fakeCloud(() => new Promise(done => answers.push(id => done({data: {rooms: [{id, roomName: ''}]}}))));
  const fills = jest.fn();
  const useFilling = queryHook(() => ({
    queryKey: ['filling'],
    queryFn: () => connectingDevicesApi.getV1Rooms(),
    fills,
  }));
  // Two users of one query: a fill for each of them would show up as 'first' twice.
  const {result} = renderHook(() => [useFilling(), useFilling()] as const, {wrapper});
  const answer = async (number: number, id: string) => {
    await waitFor(() => expect(answers.length).toBeGreaterThan(number));
    await act(async () => answers[number]?.(id));
  };
  // The first answer has to be there before anything is read again: without data in the cache, a
  // `refetch` joins the reading under way and doesn't replace it.
  await answer(0, 'first');
  act(() => void result.current[0].refetch());
  await waitFor(() => expect(answers).toHaveLength(2));
  // Replaces the second request, which is still open, by a third. That makes index 1 the overtaken
  // answer and index 2 the newest.
  act(() => void result.current[1].refetch());
  await answer(2, 'newest');
  await answer(1, 'overtaken');
  expect(fills.mock.calls.map(([{rooms}]) => rooms[0].id)).toEqual(['first', 'newest']);
});

test('a mutation hears of its success once the open screens have read what it changed', async () => {
  let answer = () => {};
  const sent = fakeCloud(({request}) => {
    if (request.startsWith('GET')) return {data: {rooms: []}};
    return new Promise(done => {
      answer = () => done({});
    });
  });
  const {result} = renderHook(() => ({rooms: useRooms(), post: usePostRoom(), other: usePostRoom()}), {
    wrapper,
  });
  await waitFor(() => expect(result.current.rooms.isSuccess).toBe(true));

  const sentBefore = jest.fn();
  // Notes how many requests had been sent at the moment when the page would move on.
  act(() => void result.current.post.send('Кухня', () => sentBefore(sent.length)));
  await waitFor(() => expect(result.current.post.isLoading).toBe(true));
  // Both hooks come from one definition, yet a press on one doesn't show on the other.
  expect(result.current.other.isLoading).toBe(false);

  answer();
  await waitFor(() => expect(result.current.post.isLoading).toBe(false));
  // The first reading, the post, and the reading of the rooms that `waitsFor` asks for. A 2 would
  // mean that the caller was told before the list was read again.
  expect(sentBefore).toHaveBeenCalledWith(3);
});

test('a success waits for no list that comes too slowly', async () => {
  jest.useFakeTimers();
  // A request is already counted when its answer is chosen. The first reading is 1 and the post 2,
  // so number 3, the reading after the success, never gets an answer.
  const sent = fakeCloud(() => (sent.length === 3 ? new Promise(() => {}) : {data: {rooms: []}}));
  const {result} = renderHook(() => ({rooms: useRooms(), post: usePostRoom()}), {wrapper});
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  await pass(100);
  const goOn = jest.fn();
  act(() => void result.current.post.send('Кухня', goOn));
  // At 2.5 s the success still waits for the list; at 3.5 s `PATIENCE_MS`, which is 3 s, is over
  // and the caller goes on without it.
  await pass(2500);
  expect([sent.length, goOn.mock.calls.length]).toEqual([3, 0]);
  await pass(1000);
  expect(goOn).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

const said = () => $notifications.getState().length;

test('a press that fails says so, unless the hook is silent; reading in the background never does', async () => {
  // Readings and presses are refused alike, so a difference in messages can come only from the
  // hooks.
  fakeCloud(() => ({status: 429}));
  const {result} = renderHook(
    () => ({post: usePostRoom(), silent: usePostRoom({meta: {isPressed: false}}), rooms: useRooms()}),
    {wrapper},
  );
  await waitFor(() => expect(result.current.rooms.isError).toBe(true));
  await act(() => result.current.silent.send('Кухня'));
  await waitFor(() => expect(result.current.silent.isError).toBe(true));
  expect(said()).toBe(0);
  await act(() => result.current.post.send('Кухня'));
  await waitFor(() => expect(said()).toBe(1));
});

test('of what a person waits for a failure is told until it has come', async () => {
  jest.useFakeTimers();
  const cloud = {status: 409};
  const sent = fakeCloud(() => ({status: cloud.status, data: {rooms: []}}));
  const {result} = renderHook(() => useRooms({meta: {isPressed: true}}), {wrapper});
  // Three steps make 6 s, well below the 15 s after which an open query may be asked again by
  // itself. So the three requests are the first one and the two refetches.
  const pass = () => act(() => jest.advanceTimersByTimeAsync(2000));
  await pass();
  expect(said()).toBe(1);
  cancelSnack();
  // The 200 clears what was noted of the first failure, so the second 409 counts as new. It stays
  // unsaid only because the query has data by then.
  for (const status of [200, 409]) {
    cloud.status = status;
    act(() => void result.current.refetch());
    await pass();
  }
  expect([sent.length, said()]).toEqual([3, 0]);
  jest.useRealTimers();
});

test('a callback that takes the failure has the last word', async () => {
  fakeCloud(() => ({status: 404}));
  const showNothing = jest.fn();
  const {result} = renderHook(() => usePostRoom({onError: apiErrorGuard({404: showNothing})}), {wrapper});
  await act(() => result.current.send('Кухня'));
  // The cache reports a failure after the callbacks of the hook have run, so the guard has taken
  // the 404 before `reportUntaken` gets it.
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(showNothing).toHaveBeenCalled();
  expect(said()).toBe(0);
});

test('a second try that succeeds leaves no message that it has failed', async () => {
  let status = 500;
  fakeCloud(() => ({status}));
  const {result} = renderHook(() => usePostRoom(), {wrapper});
  // A clock set by hand keeps the two tries exactly 1.5 s apart, however long the test itself
  // takes.
  const clock = jest.spyOn(Date, 'now');
  const messagesAfterTry = async (now: number) => {
    clock.mockReturnValue(now);
    await act(() => result.current.send('Кухня'));
    return $notifications.getState().length;
  };
  expect(await messagesAfterTry(10_000)).toBe(1);
  status = 200;
  // The first try has set `hasFailed`, so this one calls `tryAgain` before it sends. The message
  // of the failure must be gone afterwards.
  expect(await messagesAfterTry(11_500)).toBe(0);
  clock.mockRestore();
});

test('two presses send once; news come in any case, but only the page on top moves on', async () => {
  const answers: (() => void)[] = [];
  const sent = fakeCloud(() => new Promise(done => answers.push(() => done({}))));
  const {cover, wrapper: Screen} = fakeScreen();
  const [tell, goOn] = [jest.fn(), jest.fn()];
  const {result} = renderHook(() => usePostRoom({onSuccess: tell}), {
    wrapper: ({children}) => wrapper({children: <Screen>{children}</Screen>}),
  });
  act(() => void result.current.send('Кухня', goOn));
  // Comes before React could have drawn the first press as pending. What stops it is the set in
  // `useSend`, which is filled before anything is awaited.
  act(() => void result.current.send('Кухня', goOn));
  await waitFor(() => expect(answers).toHaveLength(1));

  cover(true);
  await act(async () => answers[0]?.());
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(tell).toHaveBeenCalledTimes(1);
  // `tell` belongs to the hook and runs although the page is covered; `goOn` is held back. No
  // rooms query is open here, so `waitsFor` reads nothing and the post is the only request.
  expect([sent.length, goOn.mock.calls.length]).toEqual([1, 0]);
  cover(false);
  expect(goOn).toHaveBeenCalledTimes(1);
  // Covering and uncovering once more shows that the held step was used up and doesn't run again.
  cover(true);
  cover(false);
  expect(goOn).toHaveBeenCalledTimes(1);
});

test('what was done though the answer was lost is in the open lists all the same', async () => {
  const rooms: object[] = [];
  fakeCloud(({request}) => {
    if (request.startsWith('GET')) return {data: {rooms}};
    // The change is made first, and only then is the answer lost. The post fails for the phone,
    // but `readInDoubt` reads the rooms again and finds the new one.
    rooms.push({id: '1', roomName: 'Кухня'});
    return 'none';
  });
  const {result} = renderHook(() => ({rooms: useRooms(), post: usePostRoom()}), {wrapper});
  await waitFor(() => expect(result.current.rooms.isSuccess).toBe(true));
  act(() => void result.current.post.send('Кухня'));
  await waitFor(() => expect(result.current.rooms.data?.data.rooms).toHaveLength(1));
});

test.each([
  ['that makes the list stale', 'invalidates', {}],
  ['of which the phone knows by itself', 'doubts', {}],
  ['whose answer was lost', 'doubts', 'none'],
] as const)('a change %s is not undone by a first list that comes late', async (_what, lists, answer) => {
  let rooms = [{id: '1', roomName: 'Кухня'}];
  const answers: (() => void)[] = [];
  fakeCloud(({request}) => {
    // Fixed when the request comes in, not when it is answered: the first reading keeps the old
    // room even if it is let go after the deletion.
    const data = {rooms};
    if (request.startsWith('GET')) return new Promise(done => answers.push(() => done({data})));
    rooms = [];
    return answer;
  });
  const useDeleteRoom = mutationHook({
    mutationFn: () => roomApi.deleteV1RoomsRoomId({roomId: '1'}),
    // The case names the option under test. With `doubts`, a success reads anew only what is being
    // fetched, as the first list is here; a lost answer reads it anew in any case.
    [lists]: () => [['rooms']],
  });
  const {result} = renderHook(() => ({rooms: useRooms(), removal: useDeleteRoom()}), {wrapper});
  await waitFor(() => expect(answers).toHaveLength(1));
  act(() => void result.current.removal.send());
  await waitFor(() => expect(answers).toHaveLength(2));
  // The outdated list arrives now. `readAnew` has cancelled its reading, so it must not get into
  // the cache; otherwise the deleted room would appear.
  await act(async () => answers[0]?.());
  expect(result.current.rooms.data).toBeUndefined();
  await act(async () => answers[1]?.());
  await waitFor(() => expect(result.current.rooms.data?.data.rooms).toEqual([]));
});

test('in an outage only the press says that it has failed, not the lists that are read again after it', async () => {
  let isWell = true;
  const sent = fakeCloud(() => (isWell ? {data: {rooms: []}} : {status: 503}));
  const onError = jest.fn();
  const {result} = renderHook(() => ({rooms: useRooms({onError}), post: usePostRoom()}), {wrapper});
  await waitFor(() => expect(result.current.rooms.isSuccess).toBe(true));
  isWell = false;
  act(() => void result.current.post.send('Кухня'));
  await waitFor(() => expect(result.current.rooms.isError).toBe(true));
  // The reading, the post and the reading after it make three. The failed post marks the rooms as
  // told of before they are read again, so their own 503 reaches no callback.
  expect([sent.length, said(), onError.mock.calls.length]).toEqual([3, 1, 0]);
});

test('what another phone has deleted leaves the open lists with the refusal that told so', async () => {
  let rooms = [{id: '1', roomName: 'Кухня'}];
  fakeCloud(({request}) => (request.startsWith('GET') ? {data: {rooms}} : {status: 404}));
  const {result} = renderHook(() => ({rooms: useRooms(), post: usePostRoom()}), {wrapper});
  await waitFor(() => expect(result.current.rooms.data?.data.rooms).toHaveLength(1));
  rooms = [];
  act(() => void result.current.post.send('Кухня'));
  // The post doesn't succeed, so `waitsFor` has no part in this. A 404 on any mutation makes the
  // cache handler invalidate all queries, and the open list is read again.
  await waitFor(() => expect(result.current.rooms.data?.data.rooms).toHaveLength(0));
});

test.each([403, 503])(
  'a page that got a %i waits no longer: it can ask again, until there is an answer',
  async status => {
    let isWell = false;
    const sent = fakeCloud(() => (isWell ? {data: {rooms: []}} : {status}));
    const {result} = renderHook(() => joinWaits(useWait(useRooms())), {wrapper});
    expect(result.current.isLoading).toBe(true);
    await waitFor(() => expect(result.current.onRetry).toBeDefined());
    expect(result.current.isLoading).toBe(false);

    act(() => result.current.onRetry?.());
    // Asking again takes the retry away at once, so a page shows either that it waits or that it
    // can be asked, not both.
    expect(result.current).toEqual({isLoading: true});
    await waitFor(() => expect(result.current.onRetry).toBeDefined());
    isWell = true;
    act(() => result.current.onRetry?.());
    await waitFor(() => expect(result.current).toEqual({isLoading: false}));
    // The first reading and two retries. The test is over long before the interval of 15 s could
    // add a request.
    expect(sent).toHaveLength(3);
  },
);

test('an open screen asks a cloud in trouble again, slowly, and tells of the trouble once', async () => {
  jest.useFakeTimers();
  const troubles = ['late', {status: 503}, {data: {rooms: []}}, {status: 503}] as const;
  // Request number n gets entry n - 1: the first fails late, the second with a 503, the third
  // succeeds, the fourth fails again.
  const sent = fakeCloud(() => troubles[sent.length - 1] ?? {});
  const onError = jest.fn();
  const {result} = renderHook(() => useRooms({onError}), {wrapper});
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

  await pass(14_000);
  expect(sent).toHaveLength(1);
  await pass(1100);
  // The second request leaves 15 s after the first failure. Its 503 is the same kind of trouble as
  // the late answer, so `onError` stays at one call.
  expect([sent.length, onError.mock.calls.length]).toEqual([2, 1]);
  await pass(15_100);
  expect(result.current.data?.data).toEqual({rooms: []});
  await pass(60_000);
  // Success ends the interval: a whole minute adds nothing to the three requests.
  expect(sent).toHaveLength(3);
  await act(() => result.current.refetch());
  // The success in between has cleared the note, so the fourth request's 503 is told as a new
  // failure.
  expect(onError).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

test.each([403, 503])(
  'a list that fails on with a %i says so once, until somebody asks anew or it has worked',
  async status => {
    const cloud = {isWell: false};
    fakeCloud(() => (cloud.isWell ? {data: {rooms: []}} : {status}));
    const onError = jest.fn();
    const {result} = renderHook(
      () => {
        // Without the interval, only the test itself starts further fetches in this hook, also for
        // the 503.
        const {refetch} = useRooms({onError, refetchInterval: false});
        return {look: refetch, ...useRefreshing(refetch)};
      },
      {wrapper},
    );
    await waitFor(() => expect(onError).toHaveBeenCalledTimes(1));
    // This user draws nothing of the query, as `notifyOnChangeProps` is empty. Its arrival must
    // not count as a screen that still has to hear of the failure.
    const {unmount} = renderHook(() => useRooms({notifyOnChangeProps: []}), {wrapper});
    await act(() => result.current.look());
    unmount();
    expect(onError).toHaveBeenCalledTimes(1);
    // Unlike `look`, which is a bare refetch, this is a person asking, so the same failure is told
    // once more.
    await act(() => result.current.onRefresh());
    expect(onError).toHaveBeenCalledTimes(2);
    cloud.isWell = true;
    await act(() => result.current.look());
    cloud.isWell = false;
    await act(() => result.current.look());
    expect(onError).toHaveBeenCalledTimes(3);
  },
);

test('after the clock was set back, an open list is read anew like any other', async () => {
  const become = (state: AppStateStatus) => {
    // Plays the platform: it calls the listeners that were registered with the mocked `AppState`.
    for (const [, listen] of jest.mocked(AppState.addEventListener).mock.calls) listen(state);
  };
  const requests = fakeCloud(() => ({data: {rooms: []}}));
  const {result} = renderHook(() => useRooms(), {wrapper});
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  become('background');
  // One hour back, so the list seems to come from the future. By its age alone it would count as
  // fresh for that hour, and coming to the front would not read it again.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() - 60 * 60 * 1000);
  act(() => become('active'));
  await waitFor(() => expect(requests).toHaveLength(2));
  clock.mockRestore();
});

test('a screen that opens during an outage hears of it, though another has before', async () => {
  fakeCloud(() => 'late');
  for (const onError of [jest.fn(), jest.fn()]) {
    // The second screen finds the failed query still in the cache, already noted as told. Adding
    // its observer deletes that note, so its own `onError` is called too.
    const {unmount} = renderHook(() => useRooms({onError}), {wrapper});
    await waitFor(() => expect(onError).toHaveBeenCalledTimes(1));
    unmount();
  }
});

test('a page may come to show other queries while one that calls back is there', async () => {
  fakeCloud(() => ({data: {rooms: []}}));
  const useOther = queryHook(({name}: {name: string}) => ({
    queryKey: [name],
    queryFn: () => connectingDevicesApi.getV1Rooms(),
  }));
  const {result, rerender} = renderHook(
    // React draws once more what failed for one new query: two of them show the failure.
    ({name}: {name: string}) => [useRooms(), useOther({name}), useOther({name: `${name} too`})],
    {wrapper, initialProps: {name: 'first'}},
  );
  await waitFor(() => expect(result.current.every(({isSuccess}) => isSuccess)).toBe(true));
  // Changes the keys of both other queries at once, while the rooms keep theirs.
  rerender({name: 'second'});
  await waitFor(() => expect(result.current.every(({isSuccess}) => isSuccess)).toBe(true));
});

const useHistory = pagedQueryHook(({deviceId}: {deviceId: string}) => ({
  queryKey: ['history', deviceId],
  // The limit has to equal `PAGE_SIZE`: without a total, a page shorter than that is taken for the
  // last.
  queryFn: offset => deviceApi.getV1DevicesHistory({deviceId, offset, limit: 20}),
  itemsOf: ({history}) => history,
}));

const offsets = (sent: {request: string}[]) => sent.map(({request}) => request.match(/offset=(\d+)/)?.[1]);

/** A cloud with these entries, in pages. */
const entriesInPages = (entries: unknown[]) =>
  fakeCloud(({request}) => {
    const offset = Number(offsets([{request}])[0]);
    // Gives no total, so the end has to be found from the size of the last page.
    return {data: {history: entries.slice(offset, offset + 20)}};
  });

const entry = {id: 1, date: '2027-01-01'};

test('pages follow each other as long as there is more, also behind entries that say nothing', async () => {
  // 41 entries make pages of 20, 20 and 1. What is left out of a page still counts through
  // `leftOut`, or the first would have 19 and end the list. The last entry can't be read, but only
  // a first page without readable entries is an error.
  const sent = entriesInPages([
    ...Array(19).fill(entry),
    {...entry, date: null},
    ...Array(20).fill(entry),
    {},
  ]);
  const {result} = renderHook(() => useHistory({deviceId: 'D'}), {wrapper});
  for (const pages of [1, 2, 3]) {
    await waitFor(() => expect(result.current.data?.pages).toHaveLength(pages));
    act(() => result.current.loadMore());
  }
  expect(result.current.hasNextPage).toBe(false);
  expect(offsets(sent)).toEqual(['0', '20', '40']);
});

test('a list of which nothing can be read is not empty', async () => {
  // Two entries came and neither is readable. An empty list would be a false statement, so the
  // first page throws.
  entriesInPages([{}, {}]);
  const {result} = renderHook(() => useHistory({deviceId: 'D'}), {wrapper});
  await waitFor(() => expect(result.current.isError).toBe(true));
});

test('the end of a list that is being read anew has its next page once that is done', async () => {
  const sent = entriesInPages(Array(50).fill(entry));
  const {result} = renderHook(() => useHistory({deviceId: 'D'}), {wrapper});
  await waitFor(() => expect(result.current.hasNextPage).toBe(true));
  // The braces keep the promise from `act`, which would otherwise wait for it. The reading has to
  // be still under way when `loadMore` is called.
  act(() => {
    result.current.refetch();
  });
  act(() => result.current.loadMore());
  await waitFor(() => expect(result.current.data?.pages).toHaveLength(2));
  // The wish for more is kept until the second reading from 0 is done; only then does the page at
  // 20 follow, once.
  expect(offsets(sent)).toEqual(['0', '0', '20']);
});

test('a next page that failed comes by itself once the cloud is well again', async () => {
  jest.useFakeTimers();
  const sent = fakeCloud(({request}) => {
    // The page at 20 is asked for as request 2 and fails; as request 4 it gets its five entries.
    if (request.includes('offset=20') && sent.length < 4) return 'late';
    return {data: {history: Array(request.includes('offset=0') ? 20 : 5).fill(entry)}};
  });
  const {result} = renderHook(() => useHistory({deviceId: 'D'}), {wrapper});
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  await pass(100);
  act(() => result.current.loadMore());
  await pass(100);
  expect(result.current.data?.pages).toHaveLength(1);
  // After 15 s the interval reads the list again from 0. That ends the error of the next page,
  // which makes `useLoadMore` want it again without a call from the screen.
  await pass(15_100);
  await pass(100);
  expect(result.current.data?.pages).toHaveLength(2);
  expect(offsets(sent)).toEqual(['0', '20', '0', '20']);
  jest.useRealTimers();
});

// Without a total, a full last page leads to the next multiple of 20, and a short one ends the
// list. With a total only the sum counts: 15 of 40 goes on at 15, though the page was short.
test.each([
  [[20], undefined, 20],
  [[20, 19], undefined, undefined],
  [[20, 20], 45, 40],
  [[20, 20], 40, undefined],
  [[15], 40, 15],
  [[0], 0, undefined],
])('pages of %j out of %s are followed by the one at %s', (sizes, total, next) => {
  expect(nextOffset(sizes, total)).toBe(next);
});
