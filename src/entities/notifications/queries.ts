import {notificationsApi} from '@/shared/api';
import {queryHook} from '@/shared/api/query';
import {NOTIFICATIONS_LAST_ON_MAIN_QUERY_KEYS, NOTIFICATIONS_QUERY_KEYS} from './query-keys';

/** Whether anything is unread. */
export const useGetNotificationsCheck = queryHook(() => ({
  queryKey: NOTIFICATIONS_QUERY_KEYS.isUnread(),
  queryFn: () => notificationsApi.getV1NotificationsCheck(),
}));

/** The notification that the cloud wants on the main screen; status 404 when there is none. */
export const useGetLastOnMainNotification = queryHook(() => ({
  queryKey: NOTIFICATIONS_LAST_ON_MAIN_QUERY_KEYS.all,
  queryFn: () => notificationsApi.getV1NotificationsFocus(),
}));
