/*
 * Turns the readings of a connected scale into a single weighing. Each reading is converted to
 * kilograms and shown live; the one that comes with a date is frozen in state, and the connection
 * is then closed. Nothing is saved at that point: the weight is judged against the biometric
 * profile and sent when the user presses done.
 */
import {useEffect, useState} from 'react';
import {useBiometricProfile} from '@/entities/biometric-profile';
import type {LocalDevice} from '@/entities/device';
import {weightMeasurementStatusMap} from '@/entities/device-family';
import {judgeWeight} from '@/entities/weight-history';
import {WeightMeasurement} from '@/pages/weight-measurement';
import {useGattConnection} from '@/shared/ble/connection';
import {useWss} from '@/shared/ble/gatt';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {toKilograms} from '@/shared/lib/antropometric-utils';
import {useMove} from '@/shared/routes';
import {useSaveMeasurement} from './use-save-weighing';

/** A weighing on a standard scale: the first weight that has a time is the result. */
export const WeightMeasurementConnector = ({device}: {device: LocalDevice}) => {
  const {back} = useMove();
  const profile = useBiometricProfile();
  const {save, isLoading: isSaving} = useSaveMeasurement(device.id);
  const {peripheral, isConnecting, close} = useGattConnection(device, {isKeptAway: true});
  const {weight, date} = useWss(peripheral);
  const [result, setResult] = useState<number | null>(null);
  const live = weight ? toKilograms(weight.value, weight.unit) : 0;
  // Set while rendering, so React renders again at once with the frozen value. The null check lets
  // no later reading replace it and ends the repetition.
  if (date && result === null) setResult(live);

  const isDone = result !== null;
  useEffect(() => {
    if (isDone) close();
  }, [isDone, close]);

  // Without a connection nobody should wait on the scale.
  const waiting = isConnecting ? 'READY' : 'ERROR';
  // The result outranks the connection: closing after the weighing may take the peripheral away,
  // and the page must stay on SUCCESS.
  const status = isDone ? 'SUCCESS' : peripheral ? 'IN_PROGRESS' : waiting;
  useTrackScreenView({screenClass: 'devices', screen: weightMeasurementStatusMap[status]});
  return (
    <WeightMeasurement
      status={status}
      currentWeight={result ?? live}
      onCancel={isSaving ? undefined : back}
      onRetry={back}
      onDone={() => save(judgeWeight(result ?? 0, profile))}
    />
  );
};
