/*
 * Binds the notification list to its page. What useNotificationList returns beyond the three named
 * functions passes straight through, while refetch goes by way of useRefreshing. A press hands the
 * whole record to the details screen, which need not look it up again.
 */
import {pushService, usePushAvailable} from '@/entities/notifications';
import {Notifications} from '@/pages/notifications';
import {useRefreshing} from '@/shared/api/use-refreshing';
import {useMove} from '@/shared/routes';
import {useNotificationList} from './use-notification-list';

export const NotificationsScreen = () => {
  const move = useMove();
  const {refetch, loadMore, remove, ...list} = useNotificationList();
  const {enabled} = usePushAvailable({onFailEnabledPush: pushService.openSettings});
  return (
    <Notifications
      {...list}
      {...useRefreshing(refetch)}
      isNotificationsEnabled={enabled}
      onNotificationPress={notification => move.to('notificationDetails', {notification})}
      onSettingsPress={() => move.to('settings', {screen: 'notificationsSettings'})}
      onLoadMore={loadMore}
      onDelete={remove}
    />
  );
};
