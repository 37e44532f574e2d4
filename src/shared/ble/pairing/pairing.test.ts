/*
 * Runs the pairing logic against a fake radio and a fake appliance, under fake timers. Each test
 * has its own setup, whose appliance reacts to a write as `takes` says, and then lets a minute of
 * fake time pass so that pending waits can end. The tests look at the token that comes back, the
 * bytes written and whether the connection stays open.
 */
import {createSDK} from '../central';
import {createFakeCentral, createFakePeripheral} from '../fake-central';
import {createUarts} from '../uart';
import {createPairing} from './pairing';

/** An appliance around that says whether it takes the token; null: it hangs up instead. */
const setUp = ({takes = true as boolean | null, services}: Options = {}) => {
  const radio = createFakeCentral();
  const kettle = createFakePeripheral({name: 'VT-A310V', services});
  radio.known.push(kettle.peripheral);
  // The reply has to repeat the request's start byte, package id and command id (0xff for pairing)
  // to be matched; Number(takes) fills the success byte.
  kettle.obey = ([, packageId = 0]) =>
    takes === null ? kettle.drop() : kettle.notify(0x55, packageId, 0xff, Number(takes), 0xaa);
  const pairScales = jest.fn(async () => [9, 9, 9, 9, 0, 0, 0, 0]);
  const pair = createPairing({
    connection: createSDK(radio.central).connection,
    uartOf: createUarts(radio.central),
    pairScales,
  });
  return {
    kettle,
    pairScales,
    leaving: new AbortController(),
    pair: (model = 'VT-A310V', signal = new AbortController().signal) =>
      pair({macAddress: kettle.peripheral.id, model}, signal),
  };
};

type Options = {takes?: boolean | null; services?: Record<string, string[]>};

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

/** Lets the longest wait pass. */
const settle = async <T>(result: Promise<T>) => {
  await jest.advanceTimersByTimeAsync(60_000);
  return result;
};

test('the token is the one that the appliance has taken, and the connection is closed', async () => {
  const {kettle, pair} = setUp();
  const token = await settle(pair());
  expect(token).toHaveLength(8);
  // Skips the three header bytes and stops before the end byte, which leaves the eight of the
  // token.
  expect(kettle.written.at(-1)?.slice(3, 11)).toEqual(token);
  expect(kettle.isConnected()).toBe(false);
});

// Hanging up once asked counts as a refusal, null; without the service no token is needed, so the
// result is an empty one.
test.each([
  ['refuses the token', {takes: false}, null],
  ['hangs up when it is asked', {takes: null}, null],
  ['has no command service', {services: {}}, []],
])('an appliance that %s', async (_what, options, token) => {
  const {kettle, pair} = setUp(options);
  expect(await settle(pair())).toEqual(token);
  expect(kettle.isConnected()).toBe(false);
});

test('the body-composition scale is paired in its own way, anew when it has hung up, and stays connected', async () => {
  const {kettle, pairScales, pair} = setUp();
  // The first attempt never settles, so only the watch for the disconnection can end it and lead
  // to a second connection.
  pairScales.mockImplementationOnce(() => {
    kettle.drop();
    return new Promise(() => {});
  });
  expect(await settle(pair('8860Z'))).toEqual([9, 9, 9, 9, 0, 0, 0, 0]);
  expect(pairScales).toHaveBeenCalledTimes(2);
  expect(kettle.written).toEqual([]);
  expect(kettle.isConnected()).toBe(true);
});

test('whoever leaves meanwhile leaves no connection behind', async () => {
  const {kettle, leaving, pair} = setUp();
  // A silent appliance keeps the exchange pending, so the abort at 100 ms falls in the middle of
  // it.
  kettle.obey = () => undefined;
  const result = pair('VT-A310V', leaving.signal);
  await jest.advanceTimersByTimeAsync(100);
  expect(kettle.isConnected()).toBe(true);
  leaving.abort();
  expect(await settle(result)).toBeNull();
  expect(kettle.isConnected()).toBe(false);
});
