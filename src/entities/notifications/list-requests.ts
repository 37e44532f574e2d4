/*
 * Fetches the notification list page by page and sends reads and deletions to the cloud. Once the
 * cloud has accepted a change, the same change is made to the cached pages under the list's key,
 * through the pure functions of list-pages. With nothing cached, nothing is written.
 */
import type {QueryClient} from '@tanstack/react-query';
import {notificationsApi} from '@/shared/api';
import {mutationHook, PAGE_SIZE, pagedQueryHook, useUnderWay} from '@/shared/api/query';
import {type NotificationPages, type ReadMark, withoutNotification, withRead} from './list-pages';
import {pushService} from './push-service';
import {NOTIFICATIONS_LAST_ON_MAIN_QUERY_KEYS, NOTIFICATIONS_QUERY_KEYS} from './query-keys';

export const useGetNotifications = pagedQueryHook(() => ({
  queryKey: NOTIFICATIONS_QUERY_KEYS.list(),
  queryFn: offset => notificationsApi.getV1Notifications({limit: PAGE_SIZE, offset}),
  itemsOf: ({notifications}) => notifications,
}));

/** Marks one notification as read. */
export const usePutNotifications = mutationHook({
  severalAtOnce: 'different',
  mutationFn: (mark: ReadMark) => notificationsApi.putV1Notifications(mark),
  invalidates: () => [NOTIFICATIONS_QUERY_KEYS.isUnread(), NOTIFICATIONS_LAST_ON_MAIN_QUERY_KEYS.all],
  doubts: () => [NOTIFICATIONS_QUERY_KEYS.list()],
  onSuccess: (_answer, mark, _result, {client}) => {
    // The number on the app's icon leaves broadcasts out.
    if (mark.notificationId) pushService.decrementApplicationIconBadgeNumber();
    // A mark that carries only a broadcastId gets here too, with the badge left as it is.
    changeList(client, list => withRead(list, mark));
  },
});

/**
 * Shared by the mutation and useDeletedIds: the running deletions are found by this key, so both
 * have to use the same one.
 */
const deletion = ['notifications-deletion'];

export const useDeleteNotifications = mutationHook({
  severalAtOnce: 'different',
  mutationKey: deletion,
  // The variable is the bare id, which is why useDeletedIds can read the running ones as strings.
  mutationFn: (notificationId: string) => notificationsApi.deleteV1Notifications({notificationId}),
  invalidates: () => [NOTIFICATIONS_QUERY_KEYS.isUnread()],
  doubts: () => [NOTIFICATIONS_QUERY_KEYS.list()],
  onSuccess: (_answer, id, _result, {client}) => changeList(client, list => withoutNotification(list, id)),
});

/** The notifications whose deletion is under way. One that the cloud keeps after all is no longer among them. */
export const useDeletedIds = () => useUnderWay<string>(deletion);

/** Spares the list another fetch. */
const changeList = (client: QueryClient, change: (list: NotificationPages) => NotificationPages) =>
  void client.setQueryData<NotificationPages>(NOTIFICATIONS_QUERY_KEYS.list(), list => list && change(list));
