import {
  type LocalNotification,
  type NotificationChannel,
  type NotificationTrigger,
  notifications,
} from '@/shared/platform/notifications';
import {pushChannel} from './push-channel';

/** Shows a notification later. Scheduling another one under its id takes its place. */
export const createScheduledNotification = async (
  notification: LocalNotification,
  trigger: NotificationTrigger,
  channel: Partial<NotificationChannel> = {},
) => {
  const {id, name} = {...pushChannel, ...channel};
  await notifications.createChannel({id, name});
  notifications.schedule(notification, trigger, id).catch(() => undefined); // it is missing; nobody can help that
};
