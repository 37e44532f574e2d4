import {useGetWeightHistory, useWeightHistoryList} from '@/entities/weight-history';
import {WeightHistory} from '@/pages/weight-history';
import {useRefreshing} from '@/shared/api/use-refreshing';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useHandler} from '@/shared/lib/handlers';
import {useMove} from '@/shared/routes';
import type {ScalesRoutes} from './routes';

export const WeightHistoryScreen = () => {
  useTrackScreenView({screenClass: 'devices', screen: 'smartScaleMeasureHistory'});
  const {to} = useMove<ScalesRoutes>();
  const {isLoading, loadMore, refetch} = useGetWeightHistory();
  const {isRefreshing, onRefresh} = useRefreshing(refetch);
  return (
    <WeightHistory
      history={useWeightHistoryList()}
      isLoading={isLoading}
      isRefreshing={isRefreshing}
      onEntryPress={useHandler(({id}) => to('weightHistoryUpdate', {measureId: id}))}
      onEndReached={loadMore}
      onRefetch={onRefresh}
    />
  );
};
