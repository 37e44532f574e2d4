/*
 * Runs connection, scanner and adapter state together against a fake radio and one fake appliance.
 * Most tests set opening and closing against each other, where the order of calls and the moments
 * at which promises go on decide the outcome. Fake timers let a test choose those moments.
 */
import {createFakeCentral, createFakePeripheral} from '../fake-central';
import {createSDK} from './sdk';

const setUp = () => {
  const radio = createFakeCentral();
  const kettle = createFakePeripheral({name: 'VT-A310V'});
  const {connection, scanner, state} = createSDK(radio.central);
  const {id} = kettle.peripheral;
  return {
    radio,
    kettle,
    scanner,
    state,
    // Turning the outcome into text also handles a rejection at once, so a test may leave an
    // opening unawaited.
    open: () =>
      connection.openConnect(id, 'VT').then(
        () => 'connected',
        () => 'failed',
      ),
    close: () => connection.closeConnect(id, 'VT'),
    /** It is known to the central from its first advertisement on. */
    appear: async () => {
      // Lets the look-up get past the known peripherals and listen to the scan; otherwise the
      // advertisement could come before anybody hears it.
      await jest.advanceTimersByTimeAsync(0);
      radio.known.push(kettle.peripheral);
      radio.advertise(kettle.peripheral);
    },
  };
};

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('who leaves before the appliance is found leaves it unconnected', async () => {
  const {kettle, open, close, appear} = setUp();
  const opened = open();
  // Called before the opening has got past its first `await`, so that it gives up without a
  // look-up.
  const closed = close();
  await appear();
  expect(await opened).toBe('failed');
  expect(await closed).toBe(true);
  expect(kettle.isConnected()).toBe(false);
});

test('a search ends with the last who wanted the appliance, and no later one is taken for it', async () => {
  const {kettle, open, close, appear} = setUp();
  const opened = open();
  // Here the search is already under way, so `closeConnect` has to abort it. It waits for the
  // opening to settle, and would otherwise wait as long as the search.
  await jest.advanceTimersByTimeAsync(0);
  expect(await close()).toBe(true);
  expect(await opened).toBe('failed');
  await appear();
  expect(kettle.isConnected()).toBe(false);
});

test('who leaves and comes back at once stays connected', async () => {
  const {kettle, open, close, appear} = setUp();
  open();
  close();
  // Takes back the wish to close before the closing acts on it: `close` finds the address no
  // longer unwanted and leaves the connection alone.
  const again = open();
  await appear();
  expect(await again).toBe('connected');

  close();
  expect(await open()).toBe('connected');
  // Gives a late disconnection time to show.
  await jest.advanceTimersByTimeAsync(1000);
  expect(kettle.isConnected()).toBe(true);
});

test('closing what was never connected succeeds, without a search', async () => {
  const {radio, close} = setUp();
  expect(await close()).toBe(true);
  expect(radio.isScanning()).toBe(false);
});

test('the scan has ended before the appliance is connected, unless somebody still listens', async () => {
  for (const isHeard of [false, true]) {
    const {radio, kettle, open, appear, scanner} = setUp();
    const connect = jest.spyOn(kettle.peripheral, 'connect');
    // A failed expectation rejects `connect`, which turns the outcome below into "failed".
    connect.mockImplementation(async () => expect(radio.isScanning()).toBe(isHeard));
    const opened = open();
    if (isHeard) scanner.startScan();
    await appear();
    expect(await opened).toBe('connected');
  }
});

test('a known appliance that can not be connected is looked for anew the next time', async () => {
  const {radio, kettle, open, appear} = setUp();
  radio.known.push(kettle.peripheral);
  // Since Bluetooth was off, only an advertisement tells where it is.
  jest.spyOn(kettle.peripheral, 'connect').mockRejectedValueOnce(new Error('No such device'));
  expect(await open()).toBe('failed');
  expect(radio.isScanning()).toBe(false);
  const again = open();
  // The failed connection has put the address in doubt, so the known peripheral is passed over, as
  // it is not connected, and the scan begins.
  await jest.advanceTimersByTimeAsync(0);
  expect(radio.isScanning()).toBe(true);
  await appear();
  expect(await again).toBe('connected');
});

test('once Bluetooth was off, a known appliance is looked for before it is connected', async () => {
  const {radio, kettle, state, open, appear} = setUp();
  radio.known.push(kettle.peripheral);
  // The adapter is watched only while somebody listens. Without this listener, nobody would notice
  // that Bluetooth went off.
  state.addListener(() => undefined);
  expect(await open()).toBe('connected');
  kettle.drop();
  radio.changeState('off');
  radio.changeState('on');
  const connect = jest.spyOn(kettle.peripheral, 'connect');
  const opened = open();
  await jest.advanceTimersByTimeAsync(1000);
  expect(connect).not.toHaveBeenCalled();
  await appear();
  expect(await opened).toBe('connected');
});

test('the adapter is watched while anybody listens, and a new listener is told its state at once', () => {
  const {radio, state} = setUp();
  const [first, second] = [jest.fn(), jest.fn()];
  state.addListener(first);
  radio.changeState('off');
  state.addListener(second);
  expect(first.mock.calls).toEqual([['PowerOn'], ['PowerOff']]);
  expect(second.mock.calls).toEqual([['PowerOff']]);

  state.removeListener(first);
  state.removeListener(second);
  expect(radio.isWatched()).toBe(false);
  // Nobody was listening, so this subscribes anew and hears what the central reports now, not the
  // "PowerOff" remembered from before.
  state.addListener(first);
  expect(first).toHaveBeenLastCalledWith('PowerOn');
});
