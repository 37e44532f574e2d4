import {
  BodyType,
  biometricProfileApi,
  type PeriodType,
  type ReadProfileBiometricsResponse,
  scalesApi,
} from '@/shared/api';
import {mutationHook, queryHook} from '@/shared/api/query';
import {snackOnFailure} from '@/shared/api/snack-on-failure';
import {mapApiBiometricProfile, setWeightTarget, updatePartial} from './biometric-profile-model';

export const biometricQueryKeys = {
  profile: ['biometric profile'],
  /** The weight chart's, of whatever period. Whoever changes a weighing has them read again. */
  series: ['scales'],
};

/** Fills what `useBiometricProfile` reads, and tells of a failure itself. */
export const useGetBiometricProfile = queryHook(() => ({
  queryKey: biometricQueryKeys.profile,
  queryFn: () => biometricProfileApi.getV1UserProfileBiometrics(),
  fills: answer => updatePartial(mapApiBiometricProfile(answer)),
  tellFailure: snackOnFailure('Ошибка получения биометрического профиля. Попробуйте ещё раз.'),
}));

/**
 * Sends the fields that change: another phone may have changed the rest. The body type always goes along, as the cloud has
 * it now.
 */
export const usePutProfileBiometrics = mutationHook({
  mutationFn: async (change: ReadProfileBiometricsResponse) => {
    const readProfileBiometricsResponse = {...change, bodyType: change.bodyType ?? (await readBodyType())};
    return biometricProfileApi.putV1UserProfileBiometrics({readProfileBiometricsResponse});
  },
  invalidates: () => [biometricQueryKeys.profile],
  onSuccess: (_answer, {targetWeight, birthDate, ...facts}) => {
    if (targetWeight !== undefined) setWeightTarget(targetWeight);
    else updatePartial({...facts, ...(birthDate && {birthDate: new Date(birthDate)})});
  },
});

const readBodyType = async () =>
  (await biometricProfileApi.getV1UserProfileBiometrics()).data.bodyType ?? BodyType.Normal;

type Series = {
  /** The first and the last moment of the period. */
  startDate: string;
  endDate: string;
  period: PeriodType;
};

/**
 * The weighings of a period, one for each day, or for each month of a year. Only whoever looks at it has it read, and
 * again after a failure.
 */
export const useGetAntropometrics = queryHook(({startDate, endDate, period}: Series) => ({
  queryKey: [...biometricQueryKeys.series, startDate, endDate],
  queryFn: () => scalesApi.getV1Anthropometrics({startDate, endDate, period}),
  refetchInterval: false,
  refetchOnReconnect: false,
  refetchOnWindowFocus: false,
}));
