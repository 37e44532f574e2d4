import {noop} from '@/shared/lib/handlers';
import {links} from '@/shared/platform/links';
import {notifications} from '@/shared/platform/notifications';
import {permissions} from '@/shared/platform/permissions';
import {pushChannel} from './push-channel';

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

  openSettings: links.openNotificationSettings,

  /** The number on the app's icon; not every phone shows one. */
  setApplicationIconBadgeNumber: (count: number) => void notifications.setBadge(count).catch(noop),
  incrementApplicationIconBadgeNumber: () => void notifications.addToBadge(1).catch(noop),
  decrementApplicationIconBadgeNumber: () => void notifications.addToBadge(-1).catch(noop),

  /** The message whose press started the app, and the local notification; each is told of once. */
  getInitialPush: once(notifications.firstMessage),
  getInitialLocalPush: once(notifications.firstNotification),

  /** Those that are still to come, each with its time. */
  getScheduledLocalNotifications: () => notifications.scheduled(),
  /** Withdraws one, shown or still to come. */
  cancelNotification: (id: string) => notifications.cancel(id),
  /** Withdraws all that the phone shows. */
  clearShownNotifications: () => notifications.clearShown(),
  /** Withdraws those that are still to come. */
  cancelAllNotifications: async () => {
    const scheduled = await notifications.scheduled();
    await Promise.all(scheduled.map(({notification}) => notifications.cancel(notification.id)));
  },
};

function once<Found>(find: () => Promise<Found | null>) {
  let isAsked = false;
  return async () => {
    if (isAsked) return null;
    isAsked = true;
    return find();
  };
}

/** Both must agree: the phone's permission and the messaging service. One that does not answer forbids. */
async function isAllowed(askMessaging: (channelId: string) => Promise<boolean>) {
  try {
    const isAuthorized = await askMessaging(pushChannel.id);
    return isAuthorized && (await permissions.check(['notifications'])).notifications === 'granted';
  } catch {
    return false;
  }
}
