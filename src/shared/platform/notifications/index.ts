import {
  AuthorizationStatus,
  deleteToken,
  getMessaging,
  getToken,
  hasPermission,
  requestPermission,
} from '@react-native-firebase/messaging';
import local, {AndroidImportance, AndroidStyle, TriggerType} from 'react-native-notify-kit';
import type {Notifications, ScheduledNotification} from './types';

export type * from './types';

const given: number[] = [AuthorizationStatus.AUTHORIZED, AuthorizationStatus.PROVISIONAL];

const isAuthorized = async () => given.includes(await hasPermission(getMessaging()));

export const notifications: Notifications = {
  token: () => getToken(getMessaging()),
  deleteToken: () => deleteToken(getMessaging()),
  isAuthorized,
  // On Android the request itself says yes to everything.
  authorize: () => requestPermission(getMessaging()).then(isAuthorized),
  createChannel: async channel => {
    const settings = {sound: 'default', lights: true, vibration: true, importance: AndroidImportance.HIGH};
    await local.createChannel({...channel, ...settings});
  },
  schedule: async (notification, trigger, channelId) => {
    const android = {
      channelId,
      importance: AndroidImportance.HIGH,
      style: {type: AndroidStyle.BIGTEXT as const, text: notification.body ?? ''},
      pressAction: {id: 'default'},
    };
    await local.createTriggerNotification(
      {...notification, android},
      {type: TriggerType.TIMESTAMP, ...trigger},
    );
  },
  // Whatever this app schedules has an id, a title and a time.
  scheduled: () => local.getTriggerNotifications() as Promise<ScheduledNotification[]>,
  cancel: id => local.cancelNotification(id),
  setBadge: count => local.setBadgeCount(count),
};
