import type {InfiniteData} from '@tanstack/react-query';
import type {Answers, NotificationRecord} from '@/shared/api';
import type {Answer} from '@/shared/api/query';

/** The list as the cache holds it. */
export type NotificationPages = InfiniteData<Answer<Answers['getV1Notifications']>, number>;

/** What the user sees, in the cloud's order, and each once, though one that came meanwhile has pushed it into the next page. */
export const shownNotifications = (pages: NotificationPages['pages'] = [], deletedIds: string[] = []) => {
  const all = new Map(pages.flatMap(({data}) => data.notifications).map(one => [one.id, one]));
  return [...all.values()].filter(({id}) => !deletedIds.includes(id));
};

export const withoutNotification = (list: NotificationPages, id: string) =>
  change(list, notifications => notifications.filter(one => one.id !== id));

/** A broadcast goes by its own id. */
export const withRead = (list: NotificationPages, {notificationId, broadcastId}: ReadMark) =>
  change(list, notifications =>
    notifications.map(one =>
      one.id === notificationId || (broadcastId && one.broadcastId === broadcastId)
        ? {...one, isRead: true}
        : one,
    ),
  );

/** One of the two. */
export type ReadMark = {notificationId?: string; broadcastId?: string};

const change = (
  list: NotificationPages,
  changed: (notifications: NotificationRecord[]) => NotificationRecord[],
): NotificationPages => ({
  ...list,
  pages: list.pages.map(page => ({
    ...page,
    data: {...page.data, notifications: changed(page.data.notifications)},
  })),
});
