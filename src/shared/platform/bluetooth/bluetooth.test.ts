/*
 * Runs the phone's Bluetooth module on the real library, with a fake native half beneath it. Each
 * test loads both afresh, since the module keeps its central between calls. State changes come in
 * through React Native's event emitter, and the first state through the answer to `state()`.
 */
import type {BluetoothCentral} from './types';

let isDestroyed = false;

/** The native half of the library. */
const BlePlx = {
  StateChangeEvent: 'StateChangeEvent',
  addListener() {},
  removeListeners() {},
  createClient() {
    isDestroyed = false;
  },
  async destroyClient() {
    isDestroyed = true;
  },
  async state() {
    if (isDestroyed) throw new Error(JSON.stringify({errorCode: 1}));
    return 'PoweredOn';
  },
};

let bluetooth: BluetoothCentral;
let endBluetooth: () => Promise<() => void>;
let change: (state: string) => void;

beforeEach(() => {
  jest.resetModules();
  jest.doMock('../device', () => ({deviceInfo: {os: 'android'}}));
  // Required after the reset, so that the library, loaded next, listens to this same emitter and
  // finds the fake in place.
  const {DeviceEventEmitter, NativeModules} = require('react-native');
  NativeModules.BlePlx = BlePlx;
  change = state => DeviceEventEmitter.emit('StateChangeEvent', state);
  ({bluetooth, endBluetooth} = require('./index'));
});

const settle = () => new Promise(done => setTimeout(done, 20));

test('a listener is told the present state once, then each change, and nothing after its end', async () => {
  const told: string[] = [];
  const toldNobody = jest.fn();
  const end = bluetooth.onState(state => told.push(state));
  // Ended before `state()` has answered: that late answer must not reach it.
  bluetooth.onState(toldNobody)();
  await settle();
  change('PoweredOff');
  end();
  change('PoweredOn');
  expect(told).toEqual(['on', 'off']);
  expect(toldNobody).not.toHaveBeenCalled();
});

test('who asks for the state while the app begins anew leaves no failure that nobody catches', async () => {
  const listener = jest.fn();
  bluetooth.onState(() => undefined);
  // The function that this resolves to is not called, so the next `onState` still meets the ended
  // central, whose `state()` rejects.
  await endBluetooth();
  bluetooth.onState(listener);
  await settle(); // the test fails with whatever is left uncaught
  expect(listener).not.toHaveBeenCalled();
});
