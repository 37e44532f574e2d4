/*
 * Schedules notifications, pushes the home's clock on and compares what is shown with what is
 * still to come. A second notification under the same id replaces the first, so "oven" waits for
 * the later time.
 */
import {createClock} from '../clock';
import {createNotifications} from './notifications';

test('a notification is shown once its time has come, unless another took its place or it was withdrawn', () => {
  const clock = createClock();
  const notifications = createNotifications(clock, () => undefined);
  const {calls} = notifications;
  const schedule = (id: string, title: string, minutes: number) =>
    calls.scheduleNotification({
      notification: {id, title},
      trigger: {timestamp: Date.now() + minutes * 60_000},
    });
  schedule('oven', 'first', 10);
  schedule('oven', 'second', 30);
  schedule('kettle', 'withdrawn', 10);
  calls.cancelNotification('kettle');
  clock.pass(15 * 60_000);
  schedule('cooker', 'later', 20);
  const titles = (list: {notification: {title: string}}[]) =>
    list.map(({notification}) => notification.title);
  expect(titles(calls.scheduledNotifications())).toEqual(['second', 'later']);
  // At 31 minutes "second", due at 30, is shown, while "later", scheduled at 15 for 20 minutes on,
  // waits until 35.
  clock.pass(16 * 60_000);
  expect(titles(notifications.shown)).toEqual(['second']);
  expect(titles(notifications.scheduled)).toEqual(['later']);
});
