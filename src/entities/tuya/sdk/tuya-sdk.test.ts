/*
 * Checks the SDK object with the bridge itself replaced, so that everything above `tuyaBridge`
 * runs for real. `answer` stands in for the reply of any native call, and the listener test adds a
 * fake event source of its own.
 */
import {type TuyaDeviceEvent, tuyaBridge} from '@/shared/platform/tuya';
import {TuyaSDK} from '.';

const answer = (value?: unknown) => jest.spyOn(tuyaBridge, 'call').mockResolvedValue(value as never);

afterEach(() => jest.restoreAllMocks());

test('an operation is done by its native module', async () => {
  const call = answer();
  await TuyaSDK.activator.getTokenByHomeId(7);
  expect(call.mock.calls).toEqual([['TuyaActivatorModule', 'getTokenByHomeId', 7]]);
});

// The native side has one current user for both getters; an empty string in the asked field counts
// as not signed in that way.
test.each([
  [{uid: 'anna', email: '', username: 'anna'}, true, false],
  [{uid: '', email: 'anna@example.com', username: ''}, false, true],
  [null, false, false],
])('%j has signed in by uid: %s, by e-mail: %s', async (current, byUid, byEmail) => {
  answer(current);
  expect([await TuyaSDK.user.getCurrentUserWithUid(), await TuyaSDK.user.getCurrentUser()]).toEqual([
    byUid ? current : null,
    byEmail ? current : null,
  ]);
});

test('a device has one listener, which hears that device alone until it is unregistered', async () => {
  answer();
  const listeners = new Map<string, (event: never) => void>();
  jest.spyOn(tuyaBridge, 'on').mockImplementation((name, listener) => {
    // Entries go by event name, as `remove` does. Were the old subscription removed after the new
    // one is added, it would delete the new entry and `heard` would stay empty.
    listeners.set(name, listener);
    return {remove: () => listeners.delete(name)};
  });
  const heard: TuyaDeviceEvent[] = [];
  await TuyaSDK.device.registerDevListener({devId: 'a'}, 'onDpUpdate', jest.fn());
  await TuyaSDK.device.registerDevListener({devId: 'a'}, 'onDpUpdate', event => heard.push(event));
  listeners.get('devListener//a')?.({type: 'onDpUpdate'} as never);
  expect(heard).toEqual([{type: 'onDpUpdate'}]);
  await TuyaSDK.device.unRegisterDeviceListener('a');
  expect(listeners.size).toBe(0);
});
