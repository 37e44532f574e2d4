/*
 * Runs the weighing hooks together with the app's own query client and stores, against a fake
 * cloud that records each request. Answers travel from the cloud through the paged query into the
 * store, and the tests look at the list that comes out, at the requests it took, and at when a
 * caller's callback runs. Client and stores are shared by all the tests, so they have to be
 * emptied after each.
 */
import {QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {useGetAntropometrics} from '@/entities/biometric-profile';
import {fakeCloud} from '@/shared/api/fake-cloud';
import {queryClient} from '@/shared/api/query';
import {resetSessionDomainStores} from '@/shared/lib/store';
import {useDeleteWeightHistory, useGetWeightHistory, usePostMeasurement, useWeightHistoryList} from '.';

const wrapper = ({children}: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

/**
 * One render holds all three hooks, so the list is redrawn by what the query beside it fills in.
 */
const open = () =>
  renderHook(
    () => ({query: useGetWeightHistory(), list: useWeightHistoryList(), post: usePostMeasurement()}),
    {wrapper},
  ).result;

/** One a day, as numbered by the cloud: the latest has the greatest id. */
const weighings = (count: number) =>
  Array.from({length: count}, (_, at) => ({
    id: count - at,
    weight: 70_000 + count - at,
    date: new Date(2024, 0, count - at).toISOString(),
  }));

/** A cloud that has so many, and lists them as it is asked. */
const cloudOf = (state: {count: number}) =>
  fakeCloud(({request}) => {
    // A POST is answered but changes nothing here: a test raises `count` itself.
    if (!request.startsWith('GET')) return {};
    // A request reads as method, space, address; four characters are "GET ".
    const {searchParams} = new URL(request.slice(4));
    const [offset, limit] = [Number(searchParams.get('offset')), Number(searchParams.get('limit'))];
    return {data: {history: weighings(state.count).slice(offset, offset + limit)}};
  });

afterEach(() =>
  act(() => {
    queryClient.clear();
    resetSessionDomainStores();
  }),
);

// Ids that look like whole numbers are walked in ascending order by `Object.values`, so without
// the sort by date weighing 1 would lead.
test('the latest weighing comes first, whatever its id, and pages go on until one is short', async () => {
  const sent = cloudOf({count: 40});
  const result = open();
  await waitFor(() => expect(result.current.list).toHaveLength(20));
  // Day 40 of January rolls over to 9 February. The cloud's number 40 is text by now.
  expect(result.current.list[0]).toEqual({id: '40', weight: 70_040, date: new Date(2024, 0, 40)});
  // Asks more often than there are pages. The second page is full, so only the empty third one
  // shows the end; later calls send nothing.
  for (let page = 0; page < 4; page++)
    await act(async () => void (await result.current.query.fetchNextPage()));
  expect(result.current.list).toHaveLength(40);
  expect(sent).toHaveLength(3);
});

test('by the time a measurement is saved, open screens have it, and years of others are not read again', async () => {
  const state = {count: 60};
  const sent = cloudOf(state);
  const result = open();
  for (let page = 0; page < 3; page++)
    await act(async () => void (await result.current.query.fetchNextPage()));
  // The cloud has the new weighing before the POST, so the reading that follows it finds number
  // 61.
  state.count = 61;
  const before = sent.length;
  await act(async () => void (await result.current.post.send({weight: 1, bmi: 1, date: '', deviceId: ''})));
  // Looked at without `waitFor`: the list must be there once `send` is done.
  expect(result.current.list[0]?.id).toBe('61');
  // A single GET, because the success cuts the list to its first page before it is read again.
  // Otherwise each loaded page would be asked for anew.
  expect(sent.slice(before).map(({request}) => request.split(' ')[0])).toEqual(['POST', 'GET']);
});

// The third column is what the cloud lists when asked, the fourth how many POSTs are sent in all.
test.each([
  ['was kept', 'no more', [70_000], 1],
  ['was lost', 'anew', [], 2],
])('a weighing that %s, but not answered, is sent %s by a second press', async (_what, _how, kept, posts) => {
  const date = '2027-01-01T08:00:00.000Z';
  // By order of the POSTs: the first stays without an answer, the second succeeds, a further one
  // would get 400.
  const answers = ['none', {}] as const;
  const sent = fakeCloud(({request}) => {
    if (request.startsWith('GET')) return {data: {history: kept.map(weight => ({id: 1, weight, date}))}};
    // Counts on `sent` already holding the request being answered: the first POST has index 0.
    return answers[isPost(sent).length - 1] ?? {status: 400};
  });
  const isPost = (requests: typeof sent) => requests.filter(({request}) => request.startsWith('POST'));
  const result = open();
  const goOn = jest.fn();
  // Both presses carry the same date and so the same `keepOnce` key; a kept weighing is known by
  // its weight and date.
  for (const _ of ['first', 'second'])
    await act(() => result.current.post.send({weight: 70_000, bmi: 1, date, deviceId: ''}, goOn));
  await waitFor(() => expect(goOn).toHaveBeenCalledTimes(1));
  expect(isPost(sent)).toHaveLength(posts);
});

test('whoever deletes a weighing sees the list again as soon as that has been read, however slow the chart is', async () => {
  const charts: string[] = [];
  fakeCloud(({request}) => {
    if (!request.includes('startDate')) return {data: {history: []}};
    charts.push(request);
    // The first reading of the chart succeeds, the second never ends. If the deletion waited for
    // it, `goOn` would not be called.
    return charts.length === 1 ? {data: {anthropometrics: []}} : new Promise(() => {});
  });
  const period = {startDate: '2027-01-01', endDate: '2027-01-07', period: 'WEEK'} as const;
  const {result} = renderHook(
    () => ({
      chart: useGetAntropometrics(period),
      list: useGetWeightHistory(),
      deletion: useDeleteWeightHistory(),
    }),
    {wrapper},
  );
  // The chart must have been read once, or the deletion would not cause its second reading.
  await waitFor(() => expect(result.current.chart.isSuccess).toBe(true));
  const goOn = jest.fn();
  act(() => void result.current.deletion.send({infoId: '1'}, goOn));
  await waitFor(() => expect(goOn).toHaveBeenCalled());
  // The chart was asked for again, though nobody waited for it.
  expect(charts).toHaveLength(2);
});

test('an answer to the last user fills nothing of the next one’s', async () => {
  // Replaced by the resolver of each request, so that the test decides when the answer comes.
  let answer = (_: {data: unknown}) => {};
  fakeCloud(
    () =>
      new Promise(resolve => {
        answer = resolve;
      }),
  );
  const result = open();
  // The request has to be under way before the session ends, or there would be no late answer.
  await waitFor(() => expect(result.current.query.isFetching).toBe(true));
  act(() => {
    resetSessionDomainStores();
    queryClient.clear();
  });
  await act(async () => answer({data: {history: weighings(3)}}));
  expect(result.current.list).toEqual([]);
});
