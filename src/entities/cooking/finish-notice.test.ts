/*
 * Plays whole cookings through the finish notice with the clock under control. The faked platform
 * calls keep the phone's pending notice in `waiting`, where the hook finds, replaces and cancels
 * it and `due` reads it back in minutes from the start. Each test renders a page by `cook` and
 * then feeds it new readings by `goOn`, with `pass` moving the time between them.
 */
import {act, renderHook} from '@testing-library/react-native';
import {enablePush, updateFcmToken, updateNotificationSettings} from '@/entities/notifications';
import {fetchRemoteConfig} from '@/entities/remote-config';
import {notifications, type ScheduledNotification} from '@/shared/platform/notifications';
import {permissions} from '@/shared/platform/permissions';
import {remoteConfig} from '@/shared/platform/remote-config';
import {type CookingRun, useFinishNotice} from '.';

// The page counts as focused throughout; an unfocused one would leave the notice alone.
jest.mock('@react-navigation/native', () => ({useIsFocused: () => true, useNavigation: () => ({})}));

const MINUTE = 60_000;
const NOW = new Date(2027, 0, 15, 18, 0).getTime();
/**
 * The mocks look this up at each call, so a test can empty it by assignment to make the notice
 * vanish.
 */
let waiting: ScheduledNotification[] = [];

beforeEach(async () => {
  waiting = [];
  jest.useFakeTimers({now: NOW});
  jest.spyOn(notifications, 'isAuthorized').mockResolvedValue(true);
  jest.spyOn(permissions, 'check').mockImplementation(async () => ({notifications: 'granted'}) as never);
  jest.spyOn(notifications, 'scheduled').mockImplementation(async () => waiting);
  jest.spyOn(notifications, 'cancel').mockImplementation(async id => {
    waiting = waiting.filter(({notification}) => notification.id !== id);
  });
  jest.spyOn(notifications, 'schedule').mockImplementation(async (notification, trigger) => {
    // There is a single appliance, and a new notice takes the place of its last one, so the list
    // never grows past one.
    waiting = [{notification, trigger}];
  });
  // Permission, feature toggle, token, push and the user's own setting must all agree before
  // anything is scheduled. The faked answer has to be in place before the fetch that reads it.
  jest.spyOn(remoteConfig, 'fetch').mockResolvedValue({is_notifications_available_v2: true} as never);
  await fetchRemoteConfig();
  updateFcmToken('token');
  enablePush();
  updateNotificationSettings({isDeviceNotificationEnabled: true});
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const device = {id: 'oven', name: 'Духовка', type: 'OVEN'} as const;

/** A page whose appliance does one thing after the other. */
const cook = async (phase: CookingRun['phase'], minutesLeft: number) => {
  const props = (phase: CookingRun['phase'], minutesLeft: number, cookingMinutes: number) => ({
    device,
    run: {phase, minutesLeft},
    cookingMinutes,
    programName: 'Омлет',
    isLoading: false,
  });
  const {rerender, result} = renderHook(useFinishNotice, {initialProps: props(phase, minutesLeft, 30)});
  // No time passes, but the hook's lookup of pending notices is asynchronous and has to finish
  // first.
  await pass(0);
  return {
    // Takes the callback of the latest render, as the button would.
    stop: (isDone: boolean) => result.current(Promise.resolve(isDone)),
    goOn: async (phase: CookingRun['phase'], minutesLeft: number, cookingMinutes = 30) => {
      rerender(props(phase, minutesLeft, cookingMinutes));
      await pass(0);
    },
  };
};
/**
 * Moves `Date.now()` along with the timers, so later readings count from a later moment.
 */
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
/** Minutes from the beginning to the notice. */
const due = () => waiting.map(({trigger}) => (trigger.timestamp - NOW) / MINUTE);

test('the phone will tell when the food is ready, and of what', async () => {
  await cook('delayed', 150);
  expect(due()).toEqual([150]);
  expect(waiting[0]?.notification).toMatchObject({
    title: 'Программа завершена',
    body: 'Устройство Духовка завершило программу "Омлет"',
    data: {deviceId: 'oven', deviceType: 'OVEN', programCookingTime: 30},
  });
});

test('heating up shifts the end, and a program that is over at once is not announced', async () => {
  const {goOn} = await cook('delayed', 60);
  // While it heats up the notice is left as it is: 30 minutes left would give 30, yet 60 stays.
  await goOn('heatingUp', 30);
  expect(due()).toEqual([60]);
  await pass(10 * MINUTE);
  // Ten minutes have passed and 30 are left, which makes 40.
  await goOn('running', 30);
  expect(due()).toEqual([40]);

  // With no notice pending the hook tries to make one, but 0 minutes left schedules nothing.
  waiting = [];
  await goOn('running', 0);
  expect(due()).toEqual([]);
});

test('a changed time is announced once the appliance has told its own, if it still cooks then', async () => {
  const {goOn} = await cook('running', 20);
  // The same minutes left keep the same end, so just the differing program time, 60 against 30,
  // starts the wait of 3000 ms.
  await goOn('running', 20, 60);
  await pass(2999);
  expect(due()).toEqual([20]);
  // The new end is about 30 minutes off the old one, so it is scheduled at once and the waiting
  // timer is cleared.
  await goOn('running', 50, 60);
  await pass(3000);
  // The reading came 2999 ms after the start, so the value is about 50.05.
  expect(Math.round(due()[0] ?? 0)).toBe(50);

  await goOn('running', 50, 90);
  // Going idle clears the timer that the change to 90 has started, or it would still fire after
  // the notice was withdrawn.
  await goOn('idle', 0, 0);
  await pass(3000);
  expect(due()).toEqual([]);
});

test('the notice follows an end that was put off or brought forward at the appliance', async () => {
  const {goOn} = await cook('running', 20);
  await pass(10 * MINUTE);
  // 10 + 11 gives 21, one minute off the notice at 20 and below the two that count as another end.
  await goOn('running', 11);
  expect(due()).toEqual([20]);
  // 10 + 12 gives 22: exactly two minutes off is enough to move it. The 5 below then gives 15.
  await goOn('running', 12);
  expect(due()).toEqual([22]);
  await goOn('running', 5);
  expect(due()).toEqual([15]);
});

test('what was left when the page was covered has not stood still since', async () => {
  const {goOn} = await cook('running', 20);
  await pass(10 * MINUTE);
  // Phase and minutes left are unchanged, so the end stays at 20; counting the old 20 from now
  // would give 30.
  await goOn('running', 20, 60);
  await pass(3000);
  expect(due()).toEqual([20]);
});

test('the end of the program takes back only what is not true any more', async () => {
  const {goOn, stop} = await cook('running', 20);
  // Half a minute before the end: a notice due in less than a minute survives the idle phase.
  await pass(19.5 * MINUTE);
  await goOn('idle', 0);
  expect(due()).toEqual([20]);

  await goOn('running', 20);
  // The stop did not succeed, so the appliance cooks on and keeps its notice.
  await stop(false);
  expect(due()).toHaveLength(1);
  await stop(true);
  expect(due()).toEqual([]);
  await goOn('running', 19); // somebody has started it again
  expect(due()).toHaveLength(1);

  // The program is still running, so it is the setting alone that takes the notice back.
  act(() => updateNotificationSettings({isDeviceNotificationEnabled: false}));
  await pass(0);
  expect(due()).toEqual([]);
});
