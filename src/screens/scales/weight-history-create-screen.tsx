/*
 * Takes a typed weight, judges it by the person's profile and saves it for this device;
 * `useSaveTypedWeighing` then goes back.
 */
import {useBiometricProfile} from '@/entities/biometric-profile';
import {judgeWeight} from '@/entities/weight-history';
import {WeightHistoryCreate} from '@/pages/weight-history-create';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useHeaderButton} from '@/shared/ui/stack';
import {useSaveTypedWeighing} from './use-save-weighing';

export const WeightHistoryCreateScreen = ({deviceId}: {deviceId: string}) => {
  useTrackScreenView({screenClass: 'devices', screen: 'smartScaleMeasureCreateUnit'});
  const profile = useBiometricProfile();
  const {save, isLoading} = useSaveTypedWeighing(deviceId);
  // The form's number is a thousand times what `judgeWeight` takes: 72500 becomes 72.5. If no
  // judgement comes out, `save` sends nothing and tells the person instead. Without a date, the
  // moment of the first attempt is used.
  return (
    <WeightHistoryCreate
      isLoading={isLoading}
      onCreate={({weight, date}) => save(judgeWeight(weight / 1000, profile), date)}
      setSubmitButton={useHeaderButton()}
    />
  );
};
