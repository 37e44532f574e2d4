import {memo, useEffect} from 'react';
import {pushService, useGetNotificationsCheck} from '@/entities/notifications';
import {Icon} from '@/shared/ui/atoms';

const CHECK_MS = 30_000;

/** The bell: it tells whether anything is unread, and takes the number off the app's icon when nothing is. */
export const NotificationsCheckConnector = memo(({enabledAutoRefetch}: {enabledAutoRefetch: boolean}) => {
  const {data} = useGetNotificationsCheck({
    enabled: enabledAutoRefetch,
    refetchInterval: CHECK_MS,
    staleTime: 0,
    gcTime: 0,
  });
  const isUnread = data?.data.isUnread === true;

  useEffect(() => {
    if (!isUnread) pushService.setApplicationIconBadgeNumber(0);
  }, [isUnread]);

  return <Icon name={isUnread ? 'IconBellOnOutline' : 'IconBellOffOutline'} size={24} />;
});
