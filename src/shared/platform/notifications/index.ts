import {
  AuthorizationStatus,
  deleteToken,
  getMessaging,
  getToken,
  hasPermission,
  requestPermission,
} from '@react-native-firebase/messaging';
import local from 'react-native-notify-kit';
import type {Notifications} from './types';

const given: number[] = [AuthorizationStatus.AUTHORIZED, AuthorizationStatus.PROVISIONAL];

const isAuthorized = async () => given.includes(await hasPermission(getMessaging()));

export const notifications: Notifications = {
  token: () => getToken(getMessaging()),
  deleteToken: () => deleteToken(getMessaging()),
  isAuthorized,
  // On Android the request itself says yes to everything.
  authorize: () => requestPermission(getMessaging()).then(isAuthorized),
  scheduled: () => local.getTriggerNotificationIds(),
  cancel: id => local.cancelNotification(id),
  setBadge: count => local.setBadgeCount(count),
};
