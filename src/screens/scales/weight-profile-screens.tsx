/*
 * Holds the form of the weighing profile and the page that confirms it. The form starts from the
 * stored biometric profile, sends the submitted facts back to it and has the move to the
 * confirmation follow the request. A failure is told in a snack and also passed to the form as a
 * flag.
 */
import {useBiometricProfile, usePutProfileBiometrics} from '@/entities/biometric-profile';
import {type ProfileFacts, WeightProfile} from '@/pages/weight-profile';
import {WeightProfileSuccess} from '@/pages/weight-profile-success';
import {snackOnFailure} from '@/shared/api/snack-on-failure';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useMove} from '@/shared/routes';
import {useHeaderButton} from '@/shared/ui/stack';
import type {ScalesRoutes} from './routes';

export const WeightProfileScreen = () => {
  useTrackScreenView({screenClass: 'devices', screen: 'smartScaleBiometryProfile'});
  const {to} = useMove<ScalesRoutes>();
  const {send, isLoading, isError} = usePutProfileBiometrics({
    onError: snackOnFailure('Ошибка изменения профиля взвешивания. Попробуйте ещё раз.'),
  });
  // The date goes out as text, such as '1990-05-01T00:00:00.000Z'. Without a date the spread adds
  // nothing, so the request has no birthDate key.
  const save = ({birthDate, ...facts}: Partial<ProfileFacts>) =>
    send({...facts, ...(birthDate && {birthDate: birthDate.toISOString()})}, () =>
      to('weightProfileSuccess'),
    );
  return (
    <WeightProfile
      biometricProfile={useBiometricProfile()}
      isDataSending={isLoading}
      hasFailed={isError}
      onSubmit={save}
      setSubmitButton={useHeaderButton()}
    />
  );
};

export const WeightProfileSuccessScreen = () => {
  useTrackScreenView({screenClass: 'devices', screen: 'smartScaleBiometrySet'});
  return <WeightProfileSuccess onContinue={useMove().toTop} />;
};
