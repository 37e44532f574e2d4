import {QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import type {Link} from '@/entities/link';
import {queryClient} from '@/shared/api/query';
import {fakeScreen} from '@/shared/lib/navigation/fake-screen';
import {followLink, type Reduce} from './outcome';
import {useAppliance} from './use-appliance';

type Page = {status: 'NEW' | 'NOT_AVAILABLE'; isLoading: boolean};

const initial: Page = {status: 'NEW', isLoading: true};

const reduce: Reduce<Page, never, null> = (page, event) => ({
  state: event.type === 'link' ? {...page, ...followLink(event.state)} : page,
});

const linkOf = (commands: string[]): Link => ({
  deviceId: 'iron',
  carrier: 'bluetooth',
  state: 'ready',
  can: command => commands.includes(command),
  send: async () => null,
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

test.each([
  ['an appliance that nobody can read is unavailable after 5 s', [], false],
  ['an appliance whose commands come late is read', ['GetFullProgram'], true],
])('%s', async (_what, commands, isLoading) => {
  const {result, rerender} = renderHook(
    ({link}: {link: Link}) => useAppliance({link, initial, reduce, traits: null}).state,
    {wrapper, initialProps: {link: linkOf([])}},
  );
  await act(() => jest.advanceTimersByTimeAsync(4999));
  expect(result.current.isLoading).toBe(true);
  rerender({link: linkOf(commands)});
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(result.current).toEqual({status: isLoading ? 'NEW' : 'NOT_AVAILABLE', isLoading});
});
