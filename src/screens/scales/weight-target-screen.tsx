import {
  biometricProfileModel,
  useBiometricProfile,
  usePutProfileBiometrics,
} from '@/entities/biometric-profile';
import {WeightTarget} from '@/pages/weight-target';
import {snackOnFailure} from '@/shared/api/snack-on-failure';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useOneAtATime} from '@/shared/lib/handlers';
import {useMove} from '@/shared/routes';
import {useHeaderButton} from '@/shared/ui/stack';

export const WeightTargetScreen = () => {
  useTrackScreenView({screenClass: 'devices', screen: 'smartScaleGoal'});
  const {back} = useMove();
  const {bodyType, weightTarget} = useBiometricProfile();
  const {mutateAsync, isLoading} = usePutProfileBiometrics({
    onError: snackOnFailure('Ошибка изменения цели веса. Попробуйте ещё раз.'),
  });
  const save = useOneAtATime((targetWeight: number) =>
    mutateAsync(
      {bodyType, targetWeight},
      {
        onSuccess: () => {
          biometricProfileModel.setWeightTarget(targetWeight);
          back();
        },
      },
    ),
  );
  return (
    <WeightTarget
      currentWeightGoal={weightTarget.value}
      isLoading={isLoading}
      onCreate={save}
      setSubmitButton={useHeaderButton()}
    />
  );
};
