import type {InfiniteData} from '@tanstack/react-query';
import {biometricQueryKeys} from '@/entities/biometric-profile';
import {type CreateAnthropometricsRequest, keepOnce, scalesApi} from '@/shared/api';
import {mutationHook, PAGE_SIZE, pagedQueryHook} from '@/shared/api/query';
import {setWeightHistory} from './weight-history';

export const WEIGHT_HISTORY_QUERY_KEYS = {history: ['weight-history-all', 'weight-history']};

/** Fills what `useWeightHistoryList` reads. It is read anew only when somebody asks for it, or has changed it. */
export const useGetWeightHistory = pagedQueryHook(() => ({
  queryKey: WEIGHT_HISTORY_QUERY_KEYS.history,
  queryFn: offset => scalesApi.getV1WeightHistory({offset, limit: PAGE_SIZE}),
  itemsOf: ({history}) => history,
  fills: pages => setWeightHistory(pages.flatMap(({history}) => history)),
  staleTime: Number.POSITIVE_INFINITY,
}));

// Whoever changes the weighings hears of the success once the open screens have read them again.
const waitsFor = () => [WEIGHT_HISTORY_QUERY_KEYS.history, biometricQueryKeys.series];

const post = (weighing: CreateAnthropometricsRequest) =>
  keepOnce(`weighing ${weighing.date}`, {
    send: () => scalesApi.postV1Anthropometrics({createAnthropometricsRequest: weighing}),
    isKept: () => isKept(weighing),
  });

const isKept = async ({date, weight}: CreateAnthropometricsRequest) => {
  const {data} = await scalesApi.getV1WeightHistory({offset: 0, limit: PAGE_SIZE});
  return data.history.some(kept => kept.weight === weight && Date.parse(kept.date) === Date.parse(date));
};

/** For a weighing that is added to the list in sight: it stays as long as it was. */
export const usePostWeightHistory = mutationHook({mutationFn: post, waitsFor});

/** For a weighing on a scale: the list, which nobody looks at, begins anew with its first page. */
export const usePostMeasurement = mutationHook({
  mutationFn: post,
  onSuccess: (_answer, _weighing, _result, {client}) =>
    void client.setQueryData<Pages>(WEIGHT_HISTORY_QUERY_KEYS.history, firstPage),
  waitsFor,
});

type Pages = InfiniteData<unknown>;

const firstPage = (list?: Pages) =>
  list && {pages: list.pages.slice(0, 1), pageParams: list.pageParams.slice(0, 1)};

type Of = {infoId: string};

export const usePutWeightHistory = mutationHook({
  mutationFn: ({infoId, weight}: Of & {weight: number}) =>
    scalesApi.putV1AnthropometricsHistory({infoId, updateAnthropometricsHistoryRequest: {weight}}),
  waitsFor,
});

/** The weighing's page is empty as soon as the list has been read again, and leads to that: the chart has time. */
export const useDeleteWeightHistory = mutationHook({
  mutationFn: ({infoId}: Of) => scalesApi.deleteV1AnthropometricsHistory({infoId}),
  waitsFor: () => [WEIGHT_HISTORY_QUERY_KEYS.history],
  invalidates: () => [biometricQueryKeys.series],
});
