/*
 * Runs a measurement as soon as the scale is connected and keeps its outcome as either a
 * measurement or 'failed'. The outcome closes the connection and decides what the page shows. The
 * body is judged from weight, resistance and profile when the user presses done, with the time of
 * that press.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {useBiometricProfile} from '@/entities/biometric-profile';
import type {LocalDevice} from '@/entities/device';
import {judgeBody} from '@/entities/weight-history';
import {WeightMeasurementExtended} from '@/pages/weight-measurement-extended';
import {useGattConnection} from '@/shared/ble/connection';
import {type ScalesMeasurement, useGattScalesMeasure} from '@/shared/ble/gatt';
import {toKilograms} from '@/shared/lib/antropometric-utils';
import {toFixedNumber} from '@/shared/lib/numbers';
import {useMove} from '@/shared/routes';
import {useSaveMeasurement} from './use-save-weighing';

/** One measurement of the body-composition scale. A scale that goes before its end has failed. */
export const WeightMeasurementExtendedConnector = ({device}: {device: LocalDevice}) => {
  const {back} = useMove();
  const profile = useBiometricProfile();
  const {save, isLoading: isSaving} = useSaveMeasurement(device.id);
  const {peripheral, close} = useGattConnection(device, {isKeptAway: true, onFail: back});
  const {measure} = useGattScalesMeasure(peripheral, device.pairToken);
  const [result, setResult] = useState<ScalesMeasurement | 'failed' | null>(null);

  // The effect event calls the measure of the latest render without being a dependency, so a new
  // function does not start a second measurement.
  const begin = useEffectEvent(measure);
  useEffect(() => {
    if (!peripheral) return;
    let isOver = false;
    // The first outcome wins. After a success close() may take the peripheral away, the cleanup
    // then calls end('failed'), and isOver keeps that from overwriting the result.
    const end = (reached: ScalesMeasurement | 'failed') => {
      if (isOver) return;
      isOver = true;
      setResult(reached);
      close();
    };
    begin().then(end, () => end('failed'));
    // Runs when the peripheral changes or the page goes, which turns a connection lost midway into
    // 'failed'.
    return () => end('failed');
  }, [peripheral, close]);

  // With 'failed' mapped to null here, a result that is set while measured is null can mean just a
  // failure, which the status below relies on.
  const measured = result === 'failed' ? null : result;
  const kilograms = measured ? toKilograms(measured.weight, measured.weightUnit) : 0;
  const resistance = measured?.impedance50 ?? 0;
  const running = peripheral ? 'IN_PROGRESS' : 'READY';
  return (
    <WeightMeasurementExtended
      status={measured ? 'SUCCESS' : result ? 'ERROR' : running}
      weight={toFixedNumber(kilograms, 1)}
      onCancel={isSaving ? undefined : back}
      onRetry={back}
      onDone={() => save(judgeBody({kilograms, resistance}, profile, new Date()))}
    />
  );
};
