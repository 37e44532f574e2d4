import type {InfiniteData} from '@tanstack/react-query';
import type {NotificationRecord} from '@/shared/api';
import type {Answer} from '@/shared/api/query';

type Page = {notifications: NotificationRecord[]; total: number};

/** The list as the cache holds it. */
export type NotificationPages = InfiniteData<Answer<Page>, number>;

/** What the user sees: newest first, and each once, though one that came meanwhile has pushed it into the next page. */
export const shownNotifications = (pages: NotificationPages['pages'] = [], deletedIds: string[] = []) => {
  const all = new Map(pages.flatMap(({data}) => data.notifications).map(one => [one.id, one]));
  return [...all.values()]
    .filter(({id}) => !deletedIds.includes(id))
    .sort((one, other) => timeOf(other) - timeOf(one));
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

const timeOf = ({createDate}: NotificationRecord) => (createDate ? Date.parse(createDate) : 0);
