/*
 * Runs useGattConnection in a rendered hook against a fake central, so the hook, the shared
 * connection and the keeping of it are tried together and only the radio and the alert are
 * replaced. Time moves only when a test moves it. Connections live in a map for the whole module,
 * keyed by address, so each test uses an address of its own and inherits no state.
 */
import {act, renderHook} from '@testing-library/react-native';
import {hasUnfinishedWork} from '@/shared/lib/unfinished-work';
import {alert} from '@/shared/platform/alert';
import {bluetooth} from '@/shared/platform/bluetooth';
import {createFakePeripheral} from '../fake-central';
import {useGattConnection} from './use-gatt-connection';

jest.mock('@/shared/platform/alert', () => ({alert: jest.fn()}));
// The factory loads the fake by itself because jest lifts mocks above the imports, where imported
// names are not ready yet.
jest.mock('@/shared/platform/bluetooth', () => ({
  bluetooth: jest.requireActual('../fake-central').createFakeCentral().central,
}));

/**
 * Advancing inside `act` lets promises and state updates settle before the next expectation; zero
 * milliseconds is enough for work that waits on no timer.
 */
const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('a page connects when it opens, again when asked to, and disconnects when it goes', async () => {
  const scale = createFakePeripheral({services: {}});
  jest.spyOn(bluetooth, 'known').mockResolvedValue([scale.peripheral]);
  const address = {macAddress: scale.peripheral.id, model: '8860Z'};
  const {result, unmount} = renderHook(() => useGattConnection(address));
  expect(result.current).toMatchObject({isConnecting: true, peripheral: null});
  await pass();
  expect(result.current).toMatchObject({isConnecting: false, peripheral: scale.peripheral});

  act(() => scale.drop());
  // A whole minute shows that a dropped connection stays down until somebody asks for it.
  await pass(60_000);
  expect(result.current).toMatchObject({isConnecting: false, peripheral: null});
  await act(async () => void (await result.current.reconnect()));
  expect(result.current.peripheral).toBe(scale.peripheral);
  expect(alert).not.toHaveBeenCalled();

  unmount();
  // Disconnecting is asynchronous, so it needs a turn after the unmount.
  await pass();
  expect(scale.isConnected()).toBe(false);
});

test('an appliance that is not found is told of once, and the page may leave', async () => {
  const onFail = jest.fn();
  const {result} = renderHook(() => useGattConnection({macAddress: 'BB', model: '8860Z'}, {onFail}));
  await pass(15_000);
  expect(result.current).toMatchObject({isConnecting: false, peripheral: null});
  expect(jest.mocked(alert).mock.calls).toEqual([['Ошибка подключения', expect.any(String)]]);
  expect(onFail).toHaveBeenCalledTimes(1);
});

test.each([true, false])(
  'the app may begin anew unless a page keeps its appliance (%s)',
  async isKeptAway => {
    const {unmount} = renderHook(() => useGattConnection({macAddress: 'CC', model: '8860Z'}, {isKeptAway}));
    expect(hasUnfinishedWork()).toBe(isKeptAway);
    unmount();
    expect(hasUnfinishedWork()).toBe(false);
  },
);
