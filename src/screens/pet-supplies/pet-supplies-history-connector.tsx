/*
 * Loads a feeder's log and shows it as its feeding history. The query asks for the entries of the
 * two feed reports and `readFeedingLog` turns the answer into what the page lists, while a refresh
 * is built on the same query's `refetch`.
 */
import {useQuery} from '@tanstack/react-query';
import {readFeedingLog, schemDpReport} from '@/entities/pet-supplies';
import {getDPLog} from '@/entities/tuya';
import {DeviceHistory} from '@/pages/pet-supplies-history';
import {apiErrorGuard} from '@/shared/api';
import {useFetchCallbacks, useWait} from '@/shared/api/query';
import {useRefreshing} from '@/shared/api/use-refreshing';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {say, untilTouched} from '@/shared/lib/snack';
import type {TuyaScreenProps} from '@/widgets/device-screen';

export const PetSuppliesHistoryConnector = ({tuyaDeviceId}: TuyaScreenProps) => {
  useTrackScreenView({screenClass: 'devices', screen: 'petSuppliesHistory'});
  const listed = useGetDpHistory(tuyaDeviceId);
  const {onRefresh} = useRefreshing(listed.refetch);
  return <DeviceHistory history={listed.data} {...useWait(listed)} onRefresh={onRefresh} />;
};

const useGetDpHistory = (devId: string) => {
  // The id in the key gives each feeder its own history. The error callback is registered under
  // the same key as the query.
  const queryKey = ['feeding-log', devId];
  useFetchCallbacks(queryKey, {onError: tellNotLoaded});
  // With a `gcTime` of 0 the history is dropped once no page uses it, so reopening the page starts
  // without old entries.
  return useQuery({
    queryKey,
    // One request from the start of the log, for at most 1000 entries; no further page is asked
    // for.
    queryFn: async () => readFeedingLog(await getDPLog({devId, dpIds, offset: 0, limit: 1000})),
    gcTime: 0,
  });
};

const dpIds = [schemDpReport.feed_report, schemDpReport.feed_report2];

const tellNotLoaded = apiErrorGuard({
  unknown: say('Ошибка загрузки истории устройства. Попробуйте ещё раз.', untilTouched),
});
