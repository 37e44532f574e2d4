import {useEffect} from 'react';
import {
  shownNotifications,
  useDeletedIds,
  useDeleteNotifications,
  useGetNotifications,
} from '@/entities/notifications';
import {apiErrorGuard} from '@/shared/api';
import {useWait} from '@/shared/api/query';
import {say, untilTouched} from '@/shared/lib/snack';

/** The notifications of the account, without those that are being deleted. */
export const useNotificationList = () => {
  const listed = useGetNotifications({
    onError: apiErrorGuard({400: say('Произошла ошибка, повторите позже.', untilTouched)}),
  });
  const {data, refetch, isFetchingNextPage, hasNextPage, fetchNextPage, loadMore} = listed;
  const {isLoading, onRetry} = useWait(listed);
  const {send: remove} = useDeleteNotifications({onError: apiErrorGuard()});
  const deletedIds = useDeletedIds();
  const notifications = shownNotifications(data?.pages, deletedIds);

  // Without a row the list has no end to reach.
  const isEmptied = notifications.length === 0 && hasNextPage;
  const isDeleting = deletedIds.length > 0;
  // biome-ignore lint/correctness/useExhaustiveDependencies: what a deletion moves up may be in no page asked for before
  useEffect(() => {
    if (isEmptied) fetchNextPage({cancelRefetch: false});
  }, [isEmptied, isDeleting, fetchNextPage]);

  return {
    notifications,
    onRetry,
    isLoading: isLoading || isEmptied,
    isFetchingMore: isFetchingNextPage,
    loadMore,
    refetch,
    remove,
  };
};
