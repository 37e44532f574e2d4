/*
 * Runs the network module on a fake phone, to check that an answer about the Wi-Fi alone stays
 * hidden from listeners while a real loss gets through.
 */
import {NativeModules} from 'react-native';

let isOnline = true;

/** On mobile data. Asked for the Wi-Fi, the phone says that no internet is reached by it. */
const phone = {
  getCurrentState: async (asked?: string) => ({
    type: asked ?? 'cellular',
    isConnected: true,
    isInternetReachable: isOnline && !asked,
    details: {ssid: 'Kettle', frequency: 2437},
  }),
  addListener: () => undefined,
  removeListeners: () => undefined,
};

test('whoever asks for the Wi-Fi hears of it, and nobody that the internet has gone, unless it has', async () => {
  Object.assign(NativeModules.RNCNetInfo, phone);
  // Loaded only now: an import at the top would run before the fake is in place.
  const {network} = require('./index') as typeof import('./index');
  const heard: (boolean | null)[] = [];
  network.onChange(isReachable => heard.push(isReachable));
  await settle();
  // The two questions overlap, so listeners are told again only once both are answered.
  const names = await Promise.all([network.wifi(), network.wifi()]);
  expect(names[1]).toEqual({name: 'Kettle', frequency: 2437});
  await settle();
  // The same report may come several times; what counts is that no false or null is among them.
  expect([...new Set(heard)]).toEqual([true]);
  isOnline = false;
  // The fake sends no events, so the refresh after this question is what brings the loss to the
  // listener.
  await network.wifi();
  await settle();
  expect([heard.at(-1), network.isReachable()]).toEqual([false, false]);
});

const settle = () => new Promise(setImmediate);
