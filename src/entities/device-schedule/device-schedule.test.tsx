/*
 * Checks how a string of weekday signs becomes readable text and a timer request, and what the
 * list shows while switches are unanswered, refused or done. The last two tests render the list
 * and the toggle hook over the shared query client, with the bridge's `call` spied on. Each answer
 * is queued on that spy before the request that takes it is sent.
 */
import {QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {queryClient} from '@/shared/api/query';
import {tuyaBridge} from '@/shared/platform/tuya';
import {
  buildTimer,
  changeTimer,
  mapLoopsToLocale,
  toMondayFirst,
  toSundayFirst,
  useScheduleList,
  useScheduleToggle,
} from '.';

test.each([
  ['1111111', 'Каждый день'],
  ['0111110', 'Будние дни'],
  ['1000001', 'Выходные дни'],
  ['1000010', 'ПТ, ВС'],
  ['0101000', 'ПН, СР'],
  ['0000001', 'СБ'],
  ['0000000', ''],
  ['', ''],
])('the days of %s read "%s"', (loops, days) => {
  // For '1000010' the Sunday sign moves to the end, giving '0000101': places 4 and 6 are ПТ and
  // ВС.
  expect(mapLoopsToLocale(loops)).toBe(days);
  expect(toSundayFirst(toMondayFirst(loops))).toBe(loops);
});

test.each([
  ['0111110', '1000000', '0111110'],
  ['select', '1000000', '1000000'],
  ['select', null, '0000000'],
])(
  'a timer by the choice %s, with %s chosen on the page of days, runs on %s',
  (loops, chosenDays, runsOn) => {
    const time = new Date(2027, 0, 1, 7, 5);
    expect(buildTimer({deviceId: 'device', time, loops, chosenDays, dps: {1: true}})).toMatchObject({
      devId: 'device',
      time: '07:05',
      loops: runsOn,
      dps: {1: true},
      status: 1,
    });
  },
);

/** A list of two timers that are off. */
const openList = async () => {
  const timers = ['1', '2'].map(id => ({id, time: '07:00', loops: '1111111', dps: {}, status: 0}));
  const call = jest.spyOn(tuyaBridge, 'call').mockResolvedValueOnce([{timers}]);
  const {result} = renderHook(
    () => ({list: useScheduleList({deviceId: 'device'}), toggle: useScheduleToggle()}),
    {wrapper},
  );
  await waitFor(() => expect(result.current.list.data).toHaveLength(2));
  // The platform's status is the number 0 here, while a flip writes a boolean, so both are brought
  // to a boolean before comparing.
  return {call, result, positions: () => result.current.list.data?.map(({status}) => Boolean(status))};
};

test('a switch that the platform refuses goes back, and takes no other switch along', async () => {
  const {call, result, positions} = await openList();
  let refuse = (_: Error) => {};
  // Keeping `reject` leaves the first switch pending until the second has succeeded. Success
  // writes only timer 2 into the cached list; timer 1 shows as on merely through its pending flip,
  // which vanishes with the refusal.
  call.mockReturnValueOnce(new Promise((_, reject) => (refuse = reject)));
  act(() => void result.current.toggle.send(changeTimer('device', '1', 'OPEN')));
  call.mockResolvedValueOnce(undefined);
  act(() => void result.current.toggle.send(changeTimer('device', '2', 'OPEN')));
  await waitFor(() => expect(positions()).toEqual([true, true]));

  act(() => refuse(new Error('offline')));
  await waitFor(() => expect(positions()).toEqual([false, true]));
});

test('a switch that was flipped on and off in vain stays where it was', async () => {
  const {call, result, positions} = await openList();
  call.mockRejectedValue(new Error('offline'));
  const flips = (['OPEN', 'CLOSE'] as const).map(way => changeTimer('device', '1', way));
  // Both flips are under way together, and a `send` that rejected would fail the test here.
  await act(() => Promise.all(flips.map(flip => result.current.toggle.send(flip))));
  expect(positions()).toEqual([false, false]);
});

const wrapper = ({children}: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

afterEach(() => {
  // Both list tests use the same device id, so a list left in the cache would reach the next one.
  queryClient.clear();
  jest.restoreAllMocks();
});
