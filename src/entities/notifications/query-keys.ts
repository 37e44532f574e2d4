/**
 * Query keys for notifications: those under 'notifications' can be matched together by `all`, the
 * main screen's can not.
 */
export const NOTIFICATIONS_QUERY_KEYS = {
  all: ['notifications'],
  list: () => ['notifications', 'list'],
  isUnread: () => ['notifications', 'is-unread'],
  details: (id: string) => ['notifications', id],
};

export const NOTIFICATIONS_LAST_ON_MAIN_QUERY_KEYS = {all: ['notifications-last-on-main']};
