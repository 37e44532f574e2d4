import {useEffect, useRef, useState} from 'react';
import {useBiometricProfile} from '@/entities/biometric-profile';
import type {LocalDevice} from '@/entities/device';
import {weightMeasurementStatusMap} from '@/entities/device-family';
import {judgeWeight} from '@/entities/weight-history';
import {WeightMeasurement} from '@/pages/weight-measurement';
import {useWss} from '@/shared/ble/gatt';
import {useGattLink} from '@/shared/ble/link';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {toKilograms} from '@/shared/lib/units';
import {useMove} from '@/shared/routes';
import {useSaveWeighing} from './use-save-weighing';

/** A weighing on a standard scale: the first weight that has a time is the result. */
export const WeightMeasurementConnector = ({device}: {device: LocalDevice}) => {
  const {back} = useMove();
  const profile = useBiometricProfile();
  const {save} = useSaveWeighing(device.id);
  const {peripheral, reconnect, close} = useGattLink(device);
  const {weight, date} = useWss(peripheral);
  const [result, setResult] = useState<number | null>(null);
  const live = weight ? toKilograms(weight.value, weight.unit) : 0;
  if (date && result === null) setResult(live);

  const isDone = result !== null;
  useEffect(() => {
    if (isDone) close();
  }, [isDone, close]);

  // The page goes on asking the person to stand on the scale, which may have fallen asleep.
  const wasConnected = useRef(false);
  useEffect(() => {
    if (!peripheral && wasConnected.current && !isDone) reconnect();
    wasConnected.current = Boolean(peripheral);
  }, [peripheral, isDone, reconnect]);

  const status = isDone ? 'SUCCESS' : peripheral ? 'IN_PROGRESS' : 'READY';
  useTrackScreenView({screenClass: 'devices', screen: weightMeasurementStatusMap[status]});
  return (
    <WeightMeasurement
      status={status}
      currentWeight={result ?? live}
      onCancel={back}
      onRetry={back}
      onDone={() => save(judgeWeight(result ?? 0, profile))}
    />
  );
};
