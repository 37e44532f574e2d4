/*
 * Shows the history of a device page by page and lets single entries be deleted. The pages are
 * joined, freed of repeats and stripped of the ids that useRemoval holds as deleted, so a
 * confirmed deletion shows before the cloud answers. The query's own data is left as it was.
 */
import {useState} from 'react';
import {useDeleteDeviceHistory, useGetDeviceHistory} from '@/entities/device';
import {deviceHistoryMap} from '@/entities/device-family';
import {DeviceHistory, emptyHistoryMap} from '@/pages/device-history';
import type {DeviceHistoryEntry} from '@/shared/api';
import {useWait} from '@/shared/api/query';
import {snackOnFailure} from '@/shared/api/snack-on-failure';
import {useRefreshing} from '@/shared/api/use-refreshing';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {askToDelete} from '@/shared/lib/ask-to-delete';
import {alert} from '@/shared/platform/alert';
import type {Routes} from '@/shared/routes';

export const DeviceHistoryScreen = ({deviceId, deviceType}: Routes['deviceSettings']) => {
  useTrackScreenView({screenClass: 'devices', screen: deviceHistoryMap[deviceType]});
  const listed = useGetDeviceHistory({deviceId, onError: tellNotLoaded});
  const {isLoading, onRetry} = useWait(listed);
  const {isRefreshing, onRefresh} = useRefreshing(listed.refetch);
  const {deletedIds, remove, isRemoving} = useRemoval();
  // Stays undefined until the first page is there, which the page can tell from an empty history.
  // Pages [a, b] and [b, c] join to a, b, b, c, and onceEach makes that a, b, c.
  const loaded = listed.data?.pages.flatMap(page => page.data.history);
  return (
    <DeviceHistory
      history={loaded && onceEach(loaded).filter(({id}) => !deletedIds.includes(id))}
      emptyHistoryText={emptyHistoryMap[deviceType]}
      isLoading={isLoading || isRemoving}
      onRetry={onRetry}
      isRefreshing={isRefreshing}
      onRefresh={onRefresh}
      onLoadMore={listed.loadMore}
      onEntryPress={({id}) =>
        askToDelete('Удалить запись?', 'Восстановить удаленную запись невозможно', () => remove(id))
      }
    />
  );
};

/** An entry goes at once, and comes back if the cloud doesn't delete it. Several may be under way. */
const useRemoval = () => {
  // An id stays here after a successful deletion as well, so the entry remains hidden even if
  // loaded pages still contain it. The list lasts as long as the screen is mounted.
  const [deletedIds, setDeletedIds] = useState<string[]>([]);
  const {send, isLoading} = useDeleteDeviceHistory({
    onSuccess: () => alert('Готово', 'Запись удалена', [{text: 'Ок'}]),
    onError: (error, {infoId}) => {
      // Takes out only the id that failed. With a and b under way, a failure of a leaves [b], and
      // a is shown again.
      setDeletedIds(ids => ids.filter(id => id !== infoId));
      return tellNotRemoved(error);
    },
  });
  const remove = (infoId: string) => {
    // Built from the latest ids rather than those of this render, so that deletions in quick
    // succession don't overwrite one another. The id is added before sending, so that a failure
    // finds it there to take out.
    setDeletedIds(ids => [...ids, infoId]);
    send({infoId});
  };
  return {deletedIds, remove, isRemoving: isLoading};
};

/** A program that ended between two pages pushes an entry of the first into the second. */
const onceEach = (entries: DeviceHistoryEntry[]) => [
  ...new Map(entries.map(entry => [entry.id, entry])).values(),
];

const tellNotLoaded = snackOnFailure('Ошибка загрузки истории устройства. Попробуйте ещё раз.');
const tellNotRemoved = snackOnFailure('Ошибка удаления записи. Попробуйте ещё раз.');
