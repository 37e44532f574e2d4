import {device} from '@/shared/platform/device';
import {links} from '@/shared/platform/links';
import {notifications} from '@/shared/platform/notifications';
import {permissions} from '@/shared/platform/permissions';

/** The phone's push messages and local notifications, by the app's own rules. */
export const pushService = {
  /** Asks for the permission where it is missing. Null when it, or the token, can not be had. */
  getToken: async () => {
    const isAllowed = (await pushService.hasPermission()) || (await pushService.requestPermission());
    return isAllowed ? notifications.token().catch(() => null) : null;
  },

  hasPermission: () => isAllowed(notifications.isAuthorized),
  requestPermission: () => isAllowed(notifications.authorize),

  removeToken: () => notifications.deleteToken(),

  openSettings: () => {
    if (device.os === 'android') links.openNotificationSettings();
    else links.openAppSettings();
  },

  /** Those that are still to come, each with its time. */
  getScheduledLocalNotifications: () => notifications.scheduled(),
  /** Withdraws one, shown or still to come. */
  cancelNotification: (id: string) => notifications.cancel(id),
  cancelAllNotifications: async () => {
    const scheduled = await notifications.scheduled();
    await Promise.all(scheduled.map(({notification}) => notifications.cancel(notification.id)));
  },
};

/** Both must agree: the phone's permission and the messaging service. One that does not answer forbids. */
async function isAllowed(askMessaging: () => Promise<boolean>) {
  try {
    const isAuthorized = await askMessaging();
    return isAuthorized && (await permissions.check(['notifications'])).notifications === 'granted';
  } catch {
    return false;
  }
}
