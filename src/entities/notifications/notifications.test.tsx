/*
 * Tests push registration, the phone's permission and the notification settings through the real
 * hooks and stores, with the phone and the cloud replaced by fakes. The tests change the phone
 * object or the cloud's answer, then call returnToApp to make the app look again. The stores and
 * the query client are shared by all tests, so they are reset around each one.
 */
import {QueryClientProvider} from '@tanstack/react-query';
import {act, renderHook, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {fetchRemoteConfig} from '@/entities/remote-config';
import {fakeCloud} from '@/shared/api/fake-cloud';
import {queryClient} from '@/shared/api/query';
import {foreground} from '@/shared/platform/foreground';
import {notifications} from '@/shared/platform/notifications';
import {permissions} from '@/shared/platform/permissions';
import {remoteConfig} from '@/shared/platform/remote-config';
import {
  $fcmToken,
  $notificationSettings,
  enablePush,
  resetPushSettings,
  unregister,
  updateNotificationSettings,
  useGetNotificationsSettings,
  usePushAvailable,
  usePutNotificationsSettings,
  useRegisterDevice,
} from '.';

const wrapper = ({children}: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

/**
 * The spies read this object at each call, so a test changes what the phone says by assigning to
 * it, even after a hook is mounted.
 */
const phone = {token: '', permission: 'granted' as 'granted' | 'denied'};
/**
 * Filled by the spy on foreground.onChange; returnToApp calls whoever is subscribed at that
 * moment.
 */
let listeners: ((isActive: boolean) => void)[] = [];

/** Leaves the app and comes back. */
const returnToApp = () =>
  act(async () => {
    for (const tell of listeners) tell(true);
  });

beforeEach(async () => {
  Object.assign(phone, {token: 'first', permission: 'granted'});
  listeners = [];
  jest.spyOn(foreground, 'onChange').mockImplementation(listener => {
    listeners = [...listeners, listener];
    return () => {
      // An unmounted hook must drop out here, or returnToApp would still wake it.
      listeners = listeners.filter(other => other !== listener);
    };
  });
  jest.spyOn(notifications, 'token').mockImplementation(async () => phone.token);
  jest.spyOn(notifications, 'isAuthorized').mockResolvedValue(true);
  jest.spyOn(notifications, 'authorize').mockResolvedValue(true);
  jest
    .spyOn(permissions, 'check')
    .mockImplementation(async () => ({notifications: phone.permission}) as never);
  jest.spyOn(remoteConfig, 'fetch').mockResolvedValue({is_notifications_available_v2: true} as never);
  // Comes after its spy, so that the flag has been fetched before a hook asks for it.
  await fetchRemoteConfig();
  // Clears what the test before has left in the stores; enabling has to come after it.
  resetPushSettings();
  enablePush();
});
afterEach(() => {
  act(() => queryClient.clear());
  jest.restoreAllMocks();
});

/**
 * Takes the token out of each request: what follows 'pushToken=' in its text.
 */
const registered = (sent: {request: string}[]) => sent.map(({request}) => request.split('pushToken=')[1]);

test('the cloud is told of a push token when it is new, and of one that it refused when the app comes back', async () => {
  // The fake cloud reads this variable at each request, so setting it to 200 later changes only
  // the answers that follow.
  let status = 500;
  const sent = fakeCloud(() => ({status}));
  renderHook(useRegisterDevice, {wrapper});
  await waitFor(() => expect(registered(sent)).toEqual(['first']));
  // A refused token is not stored, and that is what makes the next return send it again.
  expect($fcmToken.getState()).toBeNull();

  status = 200;
  await returnToApp();
  await waitFor(() => expect($fcmToken.getState()).toBe('first'));
  await returnToApp();
  // One refused and one accepted. The last return added no third request, because the stored token
  // equals the phone's.
  expect(registered(sent)).toEqual(['first', 'first']);

  phone.token = 'second';
  await returnToApp();
  await waitFor(() => expect($fcmToken.getState()).toBe('second'));
});

test('whoever signs in next gets notifications, though the phone could not give up its token', async () => {
  const sent = fakeCloud();
  const first = renderHook(useRegisterDevice, {wrapper});
  await waitFor(() => expect($fcmToken.getState()).toBe('first'));
  // Only the second hook may register from here on, so the first is taken away before the token is
  // given up.
  first.unmount();
  jest.spyOn(notifications, 'deleteToken').mockRejectedValue(new Error('No network'));
  await unregister();

  renderHook(useRegisterDevice, {wrapper});
  // The phone still hands out 'first', so the second request shows that unregister forgot the
  // stored token even though deleteToken failed.
  await waitFor(() => expect(registered(sent)).toEqual(['first', 'first']));
});

test('notifications that the phone forbids are off until it allows them', async () => {
  fakeCloud();
  phone.permission = 'denied';
  // Starts with notifications switched off, so that the change below is a real one.
  updateNotificationSettings({fcmToken: 'first', isNotificationEnabled: false});
  const onFailEnabledPush = jest.fn();
  const {result} = renderHook(() => usePushAvailable({onFailEnabledPush}), {wrapper});
  await act(() => result.current.changeNotificationEnabled(true));
  expect(onFailEnabledPush).toHaveBeenCalledTimes(1);
  // The user's wish is stored although the phone forbids it; enabled stays false because it needs
  // both.
  expect($notificationSettings.getState().isNotificationEnabled).toBe(true);
  expect(result.current).toMatchObject({enabled: false, isLoading: false});

  phone.permission = 'granted';
  await returnToApp();
  // Coming back with the permission is enough, with no second change by the user.
  expect(result.current.enabled).toBe(true);
});

test('an answer from before a change does not turn it back', async () => {
  const cloud = {isDeviceNotificationEnabled: true, isMarketingNotificationEnabled: false};
  // Replaced once the first request is held; calling it then lets that answer through.
  let answerFirst = () => {};
  const sent = fakeCloud(async ({request, body}) => {
    if (request.startsWith('PUT')) Object.assign(cloud, JSON.parse(String(body)));
    // Copied before the wait, so the held answer keeps the old true even after the PUT has changed
    // the cloud to false.
    const data = {...cloud};
    if (sent.length === 1) await new Promise<void>(done => (answerFirst = done));
    return {data};
  });
  const {result} = renderHook(
    () => {
      // Both hooks live in one component, so the first fetch is still open when the change is
      // sent.
      useGetNotificationsSettings();
      return usePutNotificationsSettings();
    },
    {wrapper},
  );
  await waitFor(() => expect(sent).toHaveLength(1));
  const change = {isDeviceNotificationEnabled: false};
  updateNotificationSettings(change);
  await act(() => result.current.send(change));
  // The old answer arrives only now, after the PUT is done, and must not bring true back.
  await act(async () => answerFirst());
  expect($notificationSettings.getState()).toMatchObject(change);

  // What the cloud says once it knows of the change counts again.
  await waitFor(() => expect($notificationSettings.getState()).toMatchObject(cloud));
  // The second GET is the one made after the change, and its answer is the one that counts.
  expect(sent.map(({request}) => request.split(' ')[0])).toEqual(['GET', 'PUT', 'GET']);
});
