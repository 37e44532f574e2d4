/*
 * Shows the target weight of the biometric profile and sends a new one to the same profile. The
 * step back is handed to send along with the request, and a failure is told in a snack.
 */
import {useBiometricProfile, usePutProfileBiometrics} from '@/entities/biometric-profile';
import {WeightTarget} from '@/pages/weight-target';
import {snackOnFailure} from '@/shared/api/snack-on-failure';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useMove} from '@/shared/routes';
import {useHeaderButton} from '@/shared/ui/stack';

export const WeightTargetScreen = () => {
  useTrackScreenView({screenClass: 'devices', screen: 'smartScaleGoal'});
  const {back} = useMove();
  // Read as an object with a value, yet sent under another name, as a plain targetWeight.
  const {weightTarget} = useBiometricProfile();
  const {send, isLoading} = usePutProfileBiometrics({
    onError: snackOnFailure('Ошибка изменения цели веса. Попробуйте ещё раз.'),
  });
  return (
    <WeightTarget
      currentWeightGoal={weightTarget.value}
      isLoading={isLoading}
      onCreate={targetWeight => send({targetWeight}, back)}
      setSubmitButton={useHeaderButton()}
    />
  );
};
