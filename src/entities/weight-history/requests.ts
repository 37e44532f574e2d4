import {biometricQueryKeys} from '@/entities/biometric-profile';
import {type CreateAnthropometricsRequest, scalesApi} from '@/shared/api';
import {mutationHook, PAGE_SIZE, pagedQueryHook, queryClient} from '@/shared/api/query';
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

const post = async (createAnthropometricsRequest: CreateAnthropometricsRequest) => {
  await scalesApi.postV1Anthropometrics({createAnthropometricsRequest});
};

/** For a weighing that is added to the list in sight: it stays as long as it was. */
export const usePostWeightHistory = mutationHook({mutationFn: post, waitsFor});

/** For a weighing on a scale: the list, which nobody looks at, begins anew with its first page. */
export const usePostMeasurement = mutationHook({
  mutationFn: async (request: CreateAnthropometricsRequest) => {
    await post(request);
    await queryClient.resetQueries({queryKey: WEIGHT_HISTORY_QUERY_KEYS.history});
  },
  waitsFor: () => [biometricQueryKeys.series],
});

type Of = {infoId: string};

export const usePutWeightHistory = mutationHook({
  mutationFn: ({infoId, weight}: Of & {weight: number}) =>
    scalesApi.putV1AnthropometricsHistory({infoId, updateAnthropometricsHistoryRequest: {weight}}),
  waitsFor,
});

export const useDeleteWeightHistory = mutationHook({
  mutationFn: ({infoId}: Of) => scalesApi.deleteV1AnthropometricsHistory({infoId}),
  waitsFor,
});
