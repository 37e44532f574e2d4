/*
 * Serves the signed-in user's inbox and notification settings, and ties a phone's push token to
 * that user. The inbox is read as a list with the newest first; paging and the focus on the home
 * screen both depend on that order.
 */
import type {User} from '../user';
import {type Operations, Refusal} from './operation';

export const notifications: Operations = {
  'POST /v1/notifications/token': ({world, user, query}) => {
    world.cloud.pushTokens.set(query.get('pushToken') ?? '', user);
  },

  'GET /v1/notifications': ({user, query}) => {
    const offset = Number(query.get('offset'));
    // A missing `limit` counts as 0 and gives an empty page, while `total` still tells the whole
    // length.
    const notifications = user.inbox.slice(offset, offset + Number(query.get('limit')));
    return {notifications, total: user.inbox.length};
  },

  'PUT /v1/notifications': ({user, query}) => {
    const [id, broadcastId] = [query.get('notificationId'), query.get('broadcastId')];
    // A `broadcastId` takes precedence; `notificationId` counts only without one.
    const read = user.inbox.find(one => (broadcastId ? one.broadcastId === broadcastId : one.id === id));
    if (!read) throw new Refusal(404, 'NotFound');
    read.isRead = true;
  },

  'DELETE /v1/notifications': ({user, query}) => {
    user.inbox = user.inbox.filter(({id}) => id !== query.get('notificationId'));
  },

  'GET /v1/notifications/check': ({user}) => ({isUnread: user.inbox.some(({isRead}) => !isRead)}),

  // The newest that is unread has its place on the home screen.
  'GET /v1/notifications/focus': ({user}) => {
    const newest = user.inbox.find(({isRead}) => !isRead);
    if (!newest) throw new Refusal(404, 'NotFound');
    return newest;
  },

  'GET /v1/notifications/settings': ({user}) => settingsOf(user),

  'PUT /v1/notifications/settings': ({user, body}) => {
    // Builds a new object, so the shared defaults stay untouched and settings the phone left out
    // keep their values.
    user.notifications = {...settingsOf(user), ...body};
  },
};

const everything = {
  isNotificationEnabled: true,
  isSystemNotificationEnabled: true,
  isMarketingNotificationEnabled: true,
  isDeviceNotificationEnabled: true,
};

function settingsOf(user: User) {
  return user.notifications ?? everything;
}
