/*
 * Runs the link against a fake radio and fake appliances, mostly with the UART link on top and
 * once as a plain connection. The usual kettle accepts one token and its link records each change
 * of state. Tests keep the link first, which also hands over the token reader, then connect, move
 * the fake clock and compare the outcome with the state and with what the appliance saw.
 */
import {createSDK} from '../central';
import {createFakeCentral, createFakePeripheral, type FakePeripheral} from '../fake-central';
import {AuthCommand} from '../packets';
import type {ReadPairToken} from '../pair-token';
import {createUarts} from '../uart';
import {createLink, type LinkState} from './link';
import {createUartLink} from './uart-link';

const token = [1, 2, 3, 4, 5, 6, 7, 8];

/** An appliance around that knows the token, and the link to it. */
const setUp = (services?: Record<string, string[]>) => {
  const radio = createFakeCentral();
  const kettle = createFakePeripheral({name: 'VT-A310V', services});
  // Being in this list is what makes the kettle reachable; a test below empties it to put the
  // kettle out of reach.
  radio.known.push(kettle.peripheral);
  // Byte 1 is the package id, which the answer repeats, and the token starts at byte 3. Arrays are
  // compared as joined text, so 1 to 8 gives "1,2,3,4,5,6,7,8" on both sides and the answer
  // carries 1; another token gives 0.
  kettle.obey = ([, packageId = 0, , ...shown]) => {
    const isKnown = String(shown.slice(0, 8)) === String(token);
    kettle.notify(0x55, packageId, 0xff, Number(isKnown), 0xaa);
  };
  const {connection} = createSDK(radio.central);
  const link = createUartLink(
    createLink({macAddress: kettle.peripheral.id, model: 'VT'}, connection),
    createUarts(radio.central),
  );
  const states: LinkState[] = [];
  // Updates fire only on a change, so the initial "searching" is never in the list.
  link.$state.updates.watch(state => states.push(state));
  return {radio, kettle, link, states};
};

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

test('connects and shows its token, which may take its time to be read', async () => {
  const {link, states} = setUp();
  link.keep(() => new Promise(resolve => setTimeout(resolve, 500, token)));
  const outcome = link.connect();
  // One millisecond before the token arrives the link must still be connecting.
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
  kettle.drop();
  // A whole minute passes to show that the link does not connect again by itself.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(states.at(-1)).toBe('lost');
  expect(await link.connect()).toBe('ready');
  // One command was written per connection, and the package ids start from 0 again on the second.
  expect(kettle.written.map(([, packageId]) => packageId)).toEqual([0, 0]);
});

// Each row gives a title, the expected outcome, the token reader and what to replace on the
// kettle. Only an answer that denies the token counts as a refusal; a failed read or silence ends
// as "lost".
test.each<[string, string, ReadPairToken, Partial<FakePeripheral>]>([
  ['another token is refused', 'refused', () => [9, 9, 9, 9, 9, 9, 9, 9], {}],
  ['a token that can not be read says nothing', 'lost', () => Promise.reject(new Error('Locked')), {}],
  ['an answer that never comes is no refusal', 'lost', () => token, {obey: () => undefined}],
])('%s, and the appliance is let go', async (_what, outcome, readToken, differing) => {
  const {kettle, link, states} = setUp();
  // Must come before connecting, as it replaces the obey function that setUp gave the kettle.
  Object.assign(kettle, differing);
  link.keep(readToken);
  const ended = link.connect();
  // Long enough for the wait for an answer to run out in the silent case.
  await jest.advanceTimersByTimeAsync(3000);
  expect(await ended).toBe(outcome);
  expect(states.at(-1)).toBe(outcome);
  expect(kettle.isConnected()).toBe(false);
});

test('where only the name is known, the next of that name is tried after a refusal', async () => {
  const radio = createFakeCentral();
  const {connection} = createSDK(radio.central);
  const [theirs, mine] = ['theirs', 'mine'].map(id => {
    const kettle = createFakePeripheral({id, name: 'VT-A310V'});
    // These kettles ignore the token shown: one says no to everything, the other yes.
    kettle.obey = ([, packageId = 0]) => kettle.notify(0x55, packageId, 0xff, Number(id === 'mine'), 0xaa);
    return kettle;
  }) as [FakePeripheral, FakePeripheral];
  // The address equals neither id, so only the model can lead to the kettles, whose names begin
  // with it.
  const address = {macAddress: 'REGISTERED-BY-AN-IPHONE', model: 'VT'};
  const link = createUartLink(createLink(address, connection), createUarts(radio.central));
  link.keep(() => token);
  const outcome = link.connect();
  // Twenty rounds of 100 ms. In rounds 0 to 10 only the wrong kettle is heard, so it is tried and
  // refused first; the right one joins from round 11.
  for (let i = 0; i < 20; i++) {
    radio.advertise(theirs.peripheral, ...(i > 10 ? [mine.peripheral] : []));
    await jest.advanceTimersByTimeAsync(100);
  }
  expect(await outcome).toBe('ready');
  expect([theirs.isConnected(), mine.isConnected()]).toEqual([false, true]);
});

test('a plain connection is ready without a word, is lost with the appliance, and closes', async () => {
  const radio = createFakeCentral();
  const scale = createFakePeripheral({name: '18860Z', services: {}});
  radio.known.push(scale.peripheral);
  const {connection} = createSDK(radio.central);
  const link = createLink({macAddress: scale.peripheral.id, model: '8860Z'}, connection);
  // No token reader is given, since this link has no UART layer that would show a token.
  link.keep();
  expect(await link.connect()).toBe('ready');
  expect(link.peripheral()).toBe(scale.peripheral);
  scale.drop();
  // Checked without moving the clock: the drop must reach the state and the peripheral at once.
  expect([link.$state.getState(), link.peripheral()]).toEqual(['lost', null]);

  expect(await link.connect()).toBe('ready');
  link.close();
  // Moving by 0 ms passes no time but lets the pending promises of the disconnection finish.
  await jest.advanceTimersByTimeAsync(0);
  expect([link.$state.getState(), scale.isConnected()]).toEqual(['lost', false]);
});

test('an appliance without the command service is unsupported, and told nothing', async () => {
  // The only service offered is the standard battery service, so the link finds nowhere to send
  // the token.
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
  // "connecting" is missing because no appliance was found to connect to.
  expect(states).toEqual(['lost']);
});

test('whoever presses twice hears of the outcome once', async () => {
  const {link} = setUp();
  link.keep(() => [9]);
  // The first call owns the attempt and gets its outcome; the second joins it and gets null, so a
  // page that alerts on the outcome does so once.
  expect(await Promise.all([link.connect(), link.connect()])).toEqual(['refused', null]);
});

test('the last to leave disconnects the appliance; an attempt under way ends without a word', async () => {
  const {kettle, link} = setUp();
  const leaveHome = link.keep(() => token);
  const leaveSettings = link.keep(() => token);
  await link.connect();
  leaveSettings();
  await jest.advanceTimersByTimeAsync(0);
  expect(kettle.isConnected()).toBe(true);
  leaveHome();
  await jest.advanceTimersByTimeAsync(0);
  expect(kettle.isConnected()).toBe(false);

  const leave = link.keep(() => token);
  const outcome = link.connect();
  // Leaves in the same turn in which the attempt began, before any of its promises could settle.
  leave();
  expect(await outcome).toBeNull();
  await jest.advanceTimersByTimeAsync(5000);
  expect(kettle.isConnected()).toBe(false);
  expect(link.$state.getState()).toBe('searching');
});

/**
 * Lets promise callbacks run a given number of turns without moving the fake clock, which places
 * the leaving at a precise point inside the attempt.
 */
const steps = async (count: number) => {
  for (let i = 0; i < count; i++) await Promise.resolve();
};

test('whenever one leaves while it connects, the last wish holds in the end', async () => {
  // Sixty moments, each with and without a return, make 120 runs. The gap before the return varies
  // too: at moment 10 the keeper leaves after 10 turns and is back after 10 % 7 = 3.
  for (let moment = 0; moment < 60; moment++) {
    for (const comesBack of [true, false]) {
      const {kettle, link} = setUp();
      const leave = link.keep(() => token);
      link.connect();
      await steps(moment);
      leave();
      await steps(moment % 7);
      if (comesBack) {
        link.keep(() => token);
        expect(await link.connect()).toBe('ready');
      }
      await jest.advanceTimersByTimeAsync(5000);
      // The moment stands on both sides only so that a failure shows which one broke.
      expect([moment, kettle.isConnected()]).toEqual([moment, comesBack]);
      expect(link.$state.getState()).toBe(comesBack ? 'ready' : 'searching');
    }
  }
});
