import {home} from '../home-line';
import type {Notifications} from './types';

const isAuthorized = async () =>
  (await home.call('permissions', ['notifications'])).notifications === 'granted';

export const notifications: Notifications = {
  token: () => home.call('pushToken'),
  deleteToken: () => home.call('deletePushToken'),
  isAuthorized,
  authorize: isAuthorized,
  scheduled: () => home.call('scheduledNotifications'),
  cancel: id => home.call('cancelNotification', id),
  setBadge: async () => undefined, // a page has no icon
};
