import {device} from '@/shared/platform/device';
import {
  type LocalNotification,
  type NotificationChannel,
  type NotificationTrigger,
  notifications,
} from '@/shared/platform/notifications';

/** The channel on which the app shows everything, as the phone's settings name it. */
const pushChannel: NotificationChannel = {id: 'corvane-main', name: `Уведомления ${device.appName}`};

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
