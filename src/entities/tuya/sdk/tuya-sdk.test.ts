import {deviceInfo} from '@/shared/platform/device';
import {type TuyaDeviceEvent, tuyaBridge} from '@/shared/platform/tuya';
import {TuyaSDK} from '.';

const answer = (value?: unknown) => jest.spyOn(tuyaBridge, 'call').mockResolvedValue(value as never);

afterEach(() => jest.restoreAllMocks());

const network = {ssid: 'Home', password: 'secret', devId: 'uuid', homeId: 1};

test.each([
  ['android', () => TuyaSDK.activator.startBluetoothScan(), ['TuyaActivatorModule', 'startBluetoothScan']],
  ['ios', () => TuyaSDK.activator.startBluetoothScan(), ['TuyaBLEScannerModule', 'startBluetoothScan']],
  [
    'ios',
    () => TuyaSDK.activator.initBluetoothDualModeActivator(network),
    ['TuyaBLEActivatorModule', 'initActivator', network],
  ],
  ['ios', () => TuyaSDK.activator.getTokenByHomeId(7), ['TuyaActivatorModule', 'getTokenByHomeId', 7]],
] as const)('on %s, %s calls %j', async (os, run, called) => {
  jest.replaceProperty(deviceInfo, 'os', os);
  const call = answer();
  await run();
  expect(call.mock.calls).toEqual([called]);
});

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
