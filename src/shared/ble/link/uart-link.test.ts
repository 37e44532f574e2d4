/*
 * Drives createUartLink over a fake radio and kettle, with the SDK and UART code in between. The
 * kettle accepts one token, and the list of states collects what the store changes to. Tests keep
 * the link before they connect, because connect gives null at once while nobody keeps it, and then
 * compare the outcome with the state and the kettle's connection.
 */
import {createSDK} from '../central';
import {createFakeCentral, createFakePeripheral} from '../fake-central';
import {AuthCommand} from '../packets';
import {createUarts} from '../uart';
import {createUartLink, type LinkState} from './uart-link';

const token = [1, 2, 3, 4, 5, 6, 7, 8];

/** An appliance around that knows the token, and the link to it. */
const setUp = (services?: Record<string, string[]>) => {
  const radio = createFakeCentral();
  const kettle = createFakePeripheral({name: 'VT-A310V', services});
  radio.known.push(kettle.peripheral);
  // Skips bytes 0 and 2, echoes the package id and answers 1 only if the eight bytes from byte 3
  // equal the token.
  kettle.obey = ([, packageId = 0, , ...shown]) => {
    const isKnown = String(shown.slice(0, 8)) === String(token);
    kettle.notify(0x55, packageId, 0xff, Number(isKnown), 0xaa);
  };
  const link = createUartLink(
    {macAddress: kettle.peripheral.id, model: 'VT'},
    {connection: createSDK(radio.central).connection, uartOf: createUarts(radio.central)},
  );
  const states: LinkState[] = [];
  link.$state.updates.watch(state => states.push(state));
  return {radio, kettle, link, states};
};

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('connects and shows its token, which may take its time to be read', async () => {
  const {link, states} = setUp();
  // The attempt awaits this reader before it authorises, so the state stays "connecting" for the
  // full 500 ms.
  link.keep(() => new Promise(resolve => setTimeout(resolve, 500, token)));
  const outcome = link.connect();
  await jest.advanceTimersByTimeAsync(499);
  expect(states).toEqual(['connecting']);
  await jest.advanceTimersByTimeAsync(1);
  expect(await outcome).toBe('ready');
  expect(await link.sendCommand(AuthCommand({pairToken: token}))).toMatchObject({success: true});
});

test('a connection that breaks is lost until somebody asks for a new one', async () => {
  const {kettle, link, states} = setUp();
  link.keep(() => token);
  await link.connect();
  // The drop turns "ready" into "lost" through the UART state; no timer in the link starts a new
  // attempt.
  kettle.drop();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(states.at(-1)).toBe('lost');
  expect(await link.connect()).toBe('ready');
  expect(kettle.written.map(([, packageId]) => packageId)).toEqual([0, 0]);
});

// Both rows end alike by different ways: the kettle answers 0 to the wrong token, while a failed
// read is caught and counts as not authorised before anything is sent.
test.each([
  ['another token', () => [9, 9, 9, 9, 9, 9, 9, 9]],
  ['a token that can not be read', () => Promise.reject(new Error('Locked'))],
])('%s is refused, and the appliance let go', async (_what, readToken) => {
  const {kettle, link, states} = setUp();
  link.keep(readToken);
  expect(await link.connect()).toBe('refused');
  expect(states.at(-1)).toBe('refused');
  // Needs no move of the clock, since the attempt awaits the disconnection before it gives
  // "refused".
  expect(kettle.isConnected()).toBe(false);
});

test('an appliance without the command service is unsupported, and told nothing', async () => {
  const {kettle, link} = setUp({'0000180f-0000-1000-8000-00805f9b34fb': []});
  link.keep(() => token);
  expect(await link.connect()).toBe('unsupported');
  expect(kettle.written).toEqual([]);
});

test('an appliance out of reach is lost after the search', async () => {
  const {radio, link, states} = setUp();
  radio.known.length = 0;
  link.keep(() => token);
  const outcome = link.connect();
  await jest.advanceTimersByTimeAsync(15_000);
  expect(await outcome).toBe('lost');
  // Setting "searching" again changes nothing, and "connecting" is set only by the callback of
  // openConnect, so "lost" is the one update.
  expect(states).toEqual(['lost']);
});

test('whoever presses twice hears of the outcome once', async () => {
  const {link} = setUp();
  link.keep(() => [9]);
  // The second call finds the attempt pending, waits for it and gets null.
  expect(await Promise.all([link.connect(), link.connect()])).toEqual(['refused', null]);
});

test('the last to leave disconnects the appliance; an attempt under way ends without a word', async () => {
  const {kettle, link} = setUp();
  const leaveHome = link.keep(() => token);
  const leaveSettings = link.keep(() => token);
  await link.connect();
  // Takes the keepers from 2 to 1, so the link returns early and stays connected.
  leaveSettings();
  await jest.advanceTimersByTimeAsync(0);
  expect(kettle.isConnected()).toBe(true);
  leaveHome();
  // Leaving starts the disconnection without awaiting it; this lets it finish.
  await jest.advanceTimersByTimeAsync(0);
  expect(kettle.isConnected()).toBe(false);

  const leave = link.keep(() => token);
  const outcome = link.connect();
  // Leaving clears the current attempt, so the one under way no longer recognises itself when it
  // ends: it gives null and leaves the state at "searching".
  leave();
  expect(await outcome).toBeNull();
  await jest.advanceTimersByTimeAsync(5000);
  expect(kettle.isConnected()).toBe(false);
  expect(link.$state.getState()).toBe('searching');
});

const steps = async (count: number) => {
  for (let i = 0; i < count; i++) await Promise.resolve();
};

test('whenever one leaves while it connects, the last wish holds in the end', async () => {
  for (let moment = 0; moment < 60; moment++) {
    for (const comesBack of [true, false]) {
      const {kettle, link} = setUp();
      const leave = link.keep(() => token);
      // Not awaited on purpose, so that the keeper can leave in the middle of it.
      link.connect();
      await steps(moment);
      leave();
      await steps(moment % 7);
      if (comesBack) {
        link.keep(() => token);
        // Leaving has cleared the old attempt, so this begins one of its own and gets a real
        // outcome instead of null.
        expect(await link.connect()).toBe('ready');
      }
      // Gives a late end of the abandoned attempt time to do harm before the connection is
      // checked.
      await jest.advanceTimersByTimeAsync(5000);
      expect([moment, kettle.isConnected()]).toEqual([moment, comesBack]);
      expect(link.$state.getState()).toBe(comesBack ? 'ready' : 'searching');
    }
  }
});
