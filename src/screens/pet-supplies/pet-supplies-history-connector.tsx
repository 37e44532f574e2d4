import {useQuery} from '@tanstack/react-query';
import {readFeedingLog, schemDpReport} from '@/entities/pet-supplies';
import {getDPLog} from '@/entities/tuya';
import {DeviceHistory} from '@/pages/pet-supplies-history';
import {useFetchCallbacks, useWait} from '@/shared/api/query';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {say, untilTouched} from '@/shared/lib/snack';
import type {TuyaScreenProps} from '@/widgets/device-screen';

export const PetSuppliesHistoryConnector = ({tuyaDeviceId}: TuyaScreenProps) => {
  useTrackScreenView({screenClass: 'devices', screen: 'petSuppliesHistory'});
  const listed = useGetDpHistory(tuyaDeviceId);
  return <DeviceHistory history={listed.data} {...useWait(listed)} onRefresh={listed.refetch} />;
};

const useGetDpHistory = (devId: string) => {
  const queryKey = ['feeding-log', devId];
  useFetchCallbacks(queryKey, {onError: tellNotLoaded});
  return useQuery({
    queryKey,
    queryFn: async () => readFeedingLog(await getDPLog({devId, dpIds, offset: 0, limit: 1000})),
    gcTime: 0,
  });
};

const dpIds = [schemDpReport.feed_report, schemDpReport.feed_report2];

const tellNotLoaded = say('Ошибка загрузки истории устройства. Попробуйте ещё раз.', untilTouched);
