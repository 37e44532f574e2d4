/*
 * Lists the weighings and opens one for correction when it is pressed. `useGetWeightHistory` does
 * the requests, including further pages and refreshing, while the entries themselves come from
 * `useWeightHistoryList`.
 */
import {useGetWeightHistory, useWeightHistoryList} from '@/entities/weight-history';
import {WeightHistory} from '@/pages/weight-history';
import {useWait} from '@/shared/api/query';
import {useRefreshing} from '@/shared/api/use-refreshing';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useHandler} from '@/shared/lib/handlers';
import {useMove} from '@/shared/routes';
import type {ScalesRoutes} from './routes';

export const WeightHistoryScreen = () => {
  useTrackScreenView({screenClass: 'devices', screen: 'smartScaleMeasureHistory'});
  const {to} = useMove<ScalesRoutes>();
  const listed = useGetWeightHistory();
  const history = useWeightHistoryList();
  // Taken by name rather than spread, because the page knows the refresh as `onRefetch`.
  const {isRefreshing, onRefresh} = useRefreshing(listed.refetch);
  // Entries already at hand count as something to show, so `useWait` is told whether there are
  // any.
  return (
    <WeightHistory
      {...useWait(listed, history.length > 0)}
      history={history}
      isRefreshing={isRefreshing}
      onEntryPress={useHandler(({id}) => to('weightHistoryUpdate', {measureId: id}))}
      onEndReached={listed.loadMore}
      onRefetch={onRefresh}
    />
  );
};
