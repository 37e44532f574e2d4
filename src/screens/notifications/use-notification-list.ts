import {useEffect} from 'react';
import {
  shownNotifications,
  useDeletedIds,
  useDeleteNotifications,
  useGetNotifications,
} from '@/entities/notifications';
import {apiErrorGuard} from '@/shared/api';
import {say, untilTouched} from '@/shared/lib/snack';

/** The notifications of the account, without those that are being deleted. */
export const useNotificationList = () => {
  const {data, refetch, isLoading, isFetchingNextPage, hasNextPage, fetchNextPage, loadMore} =
    useGetNotifications({
      onError: apiErrorGuard({400: say('Произошла ошибка, повторите позже.', untilTouched)}),
    });
  const {send: remove} = useDeleteNotifications({onError: apiErrorGuard()});
  const notifications = shownNotifications(data?.pages, useDeletedIds());

  // Without a row the list has no end to reach.
  const isEmptied = notifications.length === 0 && hasNextPage;
  useEffect(() => {
    if (isEmptied) fetchNextPage();
  }, [isEmptied, fetchNextPage]);

  return {
    notifications,
    isFailed: !data && !isLoading,
    isLoading: isLoading || isEmptied,
    isFetchingMore: isFetchingNextPage,
    loadMore,
    refetch,
    remove,
  };
};
