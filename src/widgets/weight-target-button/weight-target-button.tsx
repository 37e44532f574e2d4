/*
 * Joins the profile's target weight with the weight history and shows the resulting texts on a
 * button.
 */
import {useBiometricProfile} from '@/entities/biometric-profile';
import {useWeightHistoryList} from '@/entities/weight-history';
import {DeviceButton} from '@/shared/ui/molecules';
import {getWeightTargetVariant} from './get-weight-target-variant';

/** How far the latest weighing is from the target. */
export const WeightTargetButton = ({onPress}: {onPress: () => void}) => {
  const {weightTarget} = useBiometricProfile();
  // The first entry is taken as the latest, so the list has to come newest first. An empty one
  // gives undefined, and no distance is shown.
  const [latest] = useWeightHistoryList();
  const texts = getWeightTargetVariant({target: weightTarget.value, current: latest?.weight});
  return <DeviceButton {...texts} variant="tertiary" withChevron onPress={onPress} />;
};
