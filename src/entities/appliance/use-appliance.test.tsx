/*
 * Checks how long a page waits for its first reading, by running the hook on fake timers with a
 * hand-made link in place of an appliance. A control page that waits in vain ends as unavailable,
 * while a further page goes on loading and is handed `onRetry`. The tests stop the clock 1 ms
 * before a limit and then move it on, which pins down the moment of the change.
 */
import {QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import type {Link} from '@/entities/link';
import {queryClient} from '@/shared/api/query';
import {fakeScreen} from '@/shared/lib/navigation/fake-screen';
import {followLink, type Reduce} from './outcome';
import {useAppliance} from './use-appliance';

type Page = {status: 'NEW' | 'READ' | 'NOT_AVAILABLE'; isLoading: boolean};

const initial: Page = {status: 'NEW', isLoading: true};

/** A further page, which has nothing to show until it has read the appliance. */
const reduceFurther: Reduce<Page, never, null> = (page, event) => ({
  state: event.type === 'read' && event.reading ? {status: 'READ', isLoading: false} : page,
});

/**
 * Adds what a control page needs: a link that is lost or refused ends the loading. `reduceFurther`
 * leaves the page as it is on such an event.
 */
const reduce: typeof reduceFurther = (page, event, traits) =>
  event.type === 'link' ? {state: {...page, ...followLink(event.state)}} : reduceFurther(page, event, traits);

const linkOf = (commands: string[], send: Link['send'] = jest.fn()): Link => ({
  deviceId: 'iron',
  carrier: 'bluetooth',
  state: 'ready',
  can: command => commands.includes(command),
  send,
  // Has to return a function, because `inTurn` calls the result once its work is done.
  keep: () => () => undefined,
  reconnect: async () => undefined,
  readEvery: 800,
});

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

const {wrapper: Screen} = fakeScreen();
const wrapper = ({children}: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>
    <Screen>{children}</Screen>
  </QueryClientProvider>
);

// Null is no answer, and leaves the page unread. An empty object is truthy, so these rules take it
// for a reading.
test.each([
  ['an appliance that nobody can read is unavailable after 5 s', [], null, 'NOT_AVAILABLE'],
  ['so is one that says nothing', ['GetFullProgram'], null, 'NOT_AVAILABLE'],
  ['an appliance whose commands come late is read', ['GetFullProgram'], {}, 'READ'],
])('%s', async (_what, commands, answer, status) => {
  const {result, rerender} = renderHook(
    ({link}: {link: Link}) => useAppliance({link, initial, reduce, traits: null}).state,
    {wrapper, initialProps: {link: linkOf([])}},
  );
  await act(() => jest.advanceTimersByTimeAsync(4999));
  expect(result.current.isLoading).toBe(true);
  // The new link comes at 4999 ms, and the clock then runs to 9999: enough even for a wait of 5 s
  // that begins anew here.
  rerender({link: linkOf(commands, async () => answer)});
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(result.current).toEqual({status, isLoading: false});
});

test('a further page that has waited in vain says so, and asks again', async () => {
  let answer: object | null = null;
  const send = jest.fn(async () => answer);
  const {result} = renderHook(
    () =>
      useAppliance({
        link: linkOf(['GetFullProgram'], send),
        initial,
        reduce: reduceFurther,
        traits: null,
        rhythm: 'once',
      }),
    {wrapper},
  );
  await act(() => jest.advanceTimersByTimeAsync(4999));
  expect(result.current.onRetry).toBeUndefined();
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(result.current.state.isLoading).toBe(true);
  // `send` looks at this variable when it is called, so the same mock now answers the retry.
  answer = {};
  await act(async () => result.current.onRetry?.());
  expect(result.current).toMatchObject({state: {isLoading: false}, onRetry: undefined});
  expect(send).toHaveBeenCalledTimes(2);
});

test('an answer that is only slow is waited for', async () => {
  // The third argument of `setTimeout` is handed to `resolve`: the answer is an empty object after
  // 9 s.
  const send = () => new Promise<object>(resolve => setTimeout(resolve, 9000, {}));
  const link = linkOf(['GetFullProgram'], send);
  const {result} = renderHook(
    () => useAppliance({link, initial, reduce: reduceFurther, traits: null, rhythm: 'once'}),
    {wrapper},
  );
  await act(() => jest.advanceTimersByTimeAsync(8999));
  expect(result.current).toMatchObject({state: {isLoading: true}, onRetry: undefined});
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(result.current.state.isLoading).toBe(false);
});
