/*
 * Takes the connection to a fake appliance through its states, on a fake clock. Most tests wrap
 * the plain connection in one that greets the appliance with a token. Somebody must `keep` the
 * connection before `connect`, which otherwise gives null, and the results are checked against
 * both the recorded states and whether the appliance is still connected.
 */
import {createSDK} from '../central';
import {createFakeCentral, createFakePeripheral, type FakePeripheral} from '../fake-central';
import {AuthCommand} from '../packets';
import type {ReadPairToken} from '../pair-token';
import {createUarts} from '../uart';
import {type ConnectionState, createApplianceConnection} from './appliance-connection';
import {createUartConnection} from './uart-connection';

const token = [1, 2, 3, 4, 5, 6, 7, 8];

/** An appliance around that knows the token, and the connection to it. */
const setUp = (services?: Record<string, string[]>) => {
  const radio = createFakeCentral();
  const kettle = createFakePeripheral({name: 'VT-A310V', services});
  // The central knows the kettle already, so connecting needs no scan and no report.
  radio.known.push(kettle.peripheral);
  // Answers each packet under the packet's own number, its second byte. The eight bytes from the
  // fourth on are compared with the token, and the answer carries 1 if they are equal, else 0.
  kettle.obey = ([, packageId = 0, , ...shown]) => {
    const isKnown = String(shown.slice(0, 8)) === String(token);
    kettle.notify(0x55, packageId, 0xff, Number(isKnown), 0xaa);
  };
  const sdk = createSDK(radio.central);
  const connection = createUartConnection(
    createApplianceConnection({macAddress: kettle.peripheral.id, model: 'VT'}, sdk.connection),
    createUarts(radio.central),
  );
  const states: ConnectionState[] = [];
  // Records changes only: neither the first "searching" nor a state set twice in a row shows up.
  connection.$state.updates.watch(state => states.push(state));
  return {radio, kettle, connection, states};
};

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('connects and shows its token, which may take its time to be read', async () => {
  const {connection, states} = setUp();
  connection.keep(() => new Promise(resolve => setTimeout(resolve, 500, token)));
  const result = connection.connect();
  // One millisecond before the token is there, the attempt must still be waiting rather than lost.
  await jest.advanceTimersByTimeAsync(499);
  expect(states).toEqual(['connecting']);
  await jest.advanceTimersByTimeAsync(1);
  expect(await result).toBe('ready');
  expect(await connection.sendCommand(AuthCommand({pairToken: token}))).toMatchObject({success: true});
});

test('a connection that breaks is lost until somebody asks for a new one', async () => {
  const {kettle, connection, states} = setUp();
  connection.keep(() => token);
  await connection.connect();
  kettle.drop();
  // A minute without any new attempt: only `connect` brings the connection back.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(states.at(-1)).toBe('lost');
  expect(await connection.connect()).toBe('ready');
  // One greeting for each of the two connections, and the second counts its packets from 0 again.
  expect(kettle.written.map(([, packageId]) => packageId)).toEqual([0, 0]);
});

// Only an answer that says no counts as a refusal. An unreadable token and a silent appliance tell
// nothing about whether the phone is known, so both end as "lost".
test.each<[string, string, ReadPairToken, Partial<FakePeripheral>]>([
  ['another token is refused', 'refused', () => [9, 9, 9, 9, 9, 9, 9, 9], {}],
  ['a token that can not be read says nothing', 'lost', () => Promise.reject(new Error('Locked')), {}],
  ['an answer that never comes is no refusal', 'lost', () => token, {obey: () => undefined}],
])('%s, and the appliance is let go', async (_what, result, readToken, differing) => {
  const {kettle, connection, states} = setUp();
  Object.assign(kettle, differing);
  connection.keep(readToken);
  const ended = connection.connect();
  // Long enough for the wait for an answer to run out in the last case.
  await jest.advanceTimersByTimeAsync(3000);
  expect(await ended).toBe(result);
  expect(states.at(-1)).toBe(result);
  expect(kettle.isConnected()).toBe(false);
});

test('where only the name is known, the next of that name is tried after a refusal', async () => {
  const radio = createFakeCentral();
  const sdk = createSDK(radio.central);
  const [theirs, mine] = ['theirs', 'mine'].map(id => {
    const kettle = createFakePeripheral({id, name: 'VT-A310V'});
    // Only `mine` accepts, whatever token it is shown.
    kettle.obey = ([, packageId = 0]) => kettle.notify(0x55, packageId, 0xff, Number(id === 'mine'), 0xaa);
    return kettle;
  }) as [FakePeripheral, FakePeripheral];
  // No MAC address and no id of either kettle, so the name is all there is to go by.
  const address = {macAddress: 'REGISTERED-BY-AN-IPHONE', model: 'VT'};
  const connection = createUartConnection(
    createApplianceConnection(address, sdk.connection),
    createUarts(radio.central),
  );
  connection.keep(() => token);
  const result = connection.connect();
  for (let i = 0; i < 20; i++) {
    // `theirs` goes on reporting after its refusal and must not be taken again. `mine` joins in
    // the twelfth round, at 1.1 seconds, within the 3 seconds for which another is looked for.
    radio.advertise(theirs.peripheral, ...(i > 10 ? [mine.peripheral] : []));
    await jest.advanceTimersByTimeAsync(100);
  }
  expect(await result).toBe('ready');
  expect([theirs.isConnected(), mine.isConnected()]).toEqual([false, true]);
});

test('a plain connection is ready without a word, is lost with the appliance, and closes', async () => {
  const radio = createFakeCentral();
  const scale = createFakePeripheral({name: '18860Z', services: {}});
  radio.known.push(scale.peripheral);
  const sdk = createSDK(radio.central);
  const connection = createApplianceConnection(
    {macAddress: scale.peripheral.id, model: '8860Z'},
    sdk.connection,
  );
  // Without a greeting the default one stays, which is ready at once.
  connection.keep();
  expect(await connection.connect()).toBe('ready');
  expect(connection.peripheral()).toBe(scale.peripheral);
  scale.drop();
  // The drop clears the peripheral and turns "ready" into "lost" in the same step, so nothing has
  // to be awaited.
  expect([connection.$state.getState(), connection.peripheral()]).toEqual(['lost', null]);

  expect(await connection.connect()).toBe('ready');
  connection.close();
  // `close` sets the state at once but doesn't wait for the disconnecting, which needs these
  // promise steps.
  await jest.advanceTimersByTimeAsync(0);
  expect([connection.$state.getState(), scale.isConnected()]).toEqual(['lost', false]);
});

test('an appliance without the command service is unsupported, and told nothing', async () => {
  const {kettle, connection} = setUp({'0000180f-0000-1000-8000-00805f9b34fb': []});
  connection.keep(() => token);
  // Unlike a refusal, this result does not disconnect the appliance.
  expect(await connection.connect()).toBe('unsupported');
  expect(kettle.written).toEqual([]);
});

test('an appliance out of reach is lost after the search', async () => {
  const {radio, connection, states} = setUp();
  radio.known.length = 0;
  connection.keep(() => token);
  const result = connection.connect();
  await jest.advanceTimersByTimeAsync(15_000);
  expect(await result).toBe('lost');
  // "connecting" is missing, as it is set only once a peripheral has been found.
  expect(states).toEqual(['lost']);
});

test('whoever presses twice hears once how it ended', async () => {
  const {connection} = setUp();
  connection.keep(() => [9]);
  // The second call finds the attempt under way and gets null. The clock stands still here, so a
  // further search after the refusal would never end: an appliance found by its own id has no
  // other to follow it.
  expect(await Promise.all([connection.connect(), connection.connect()])).toEqual(['refused', null]);
});

test('the last to leave disconnects the appliance; an attempt under way ends without a word', async () => {
  const {kettle, connection} = setUp();
  const leaveHome = connection.keep(() => token);
  const leaveSettings = connection.keep(() => token);
  await connection.connect();
  // One of two keepers is left, so the connection stays.
  leaveSettings();
  await jest.advanceTimersByTimeAsync(0);
  expect(kettle.isConnected()).toBe(true);
  leaveHome();
  await jest.advanceTimersByTimeAsync(0);
  expect(kettle.isConnected()).toBe(false);

  const leave = connection.keep(() => token);
  const result = connection.connect();
  // Leaving clears the attempt, so its late result is dropped: the caller gets null and the state
  // stays "searching" instead of turning "lost".
  leave();
  expect(await result).toBeNull();
  await jest.advanceTimersByTimeAsync(5000);
  expect(kettle.isConnected()).toBe(false);
  expect(connection.$state.getState()).toBe('searching');
});

/**
 * Lets a number of promise steps pass without moving the clock, to stop an attempt at a chosen
 * point.
 */
const steps = async (count: number) => {
  for (let i = 0; i < count; i++) await Promise.resolve();
};

test('whenever one leaves while it connects, the last wish holds in the end', async () => {
  // Leaves after 0 to 59 promise steps, so that the break falls at many different points of the
  // attempt, and comes back 0 to 6 steps later. An attempt given up must neither hold the
  // appliance nor disconnect the one that follows.
  for (let moment = 0; moment < 60; moment++) {
    for (const comesBack of [true, false]) {
      const {kettle, connection} = setUp();
      const leave = connection.keep(() => token);
      connection.connect();
      await steps(moment);
      leave();
      await steps(moment % 7);
      if (comesBack) {
        connection.keep(() => token);
        expect(await connection.connect()).toBe('ready');
      }
      await jest.advanceTimersByTimeAsync(5000);
      // The moment stands on both sides only so that a failure shows which one it was.
      expect([moment, kettle.isConnected()]).toEqual([moment, comesBack]);
      expect(connection.$state.getState()).toBe(comesBack ? 'ready' : 'searching');
    }
  }
});
