import {home} from '../home-line';
import type {Notifications} from './types';

export type * from './types';

const isAuthorized = async () =>
  (await home.call('permissions', ['notifications'])).notifications === 'granted';

export const notifications: Notifications = {
  start: () => undefined,
  token: () => home.call('pushToken'),
  deleteToken: () => home.call('deletePushToken'),
  isAuthorized,
  authorize: isAuthorized,
  createChannel: async () => undefined,
  schedule: (notification, trigger) => home.call('scheduleNotification', {notification, trigger}),
  scheduled: () => home.call('scheduledNotifications'),
  cancel: id => home.call('cancelNotification', id),
  clearShown: () => home.call('clearNotifications'),
  show: notification => home.call('showNotification', notification),
  areOnAtFirst: true,
  firstMessage: () => home.call('firstMessage'),
  firstNotification: () => home.call('firstNotification'),
  pictureOf: ({notification}) => notification?.android?.imageUrl,
  onMessage: listener => home.on('messageReceived', listener),
  onMessagePressed: listener => home.on('messagePressed', listener),
  onNotification: listener => home.on('notificationEvent', listener),
  // A page has no icon.
  setBadge: async () => undefined,
  addToBadge: async () => undefined,
};
