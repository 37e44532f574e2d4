/*
 * Gives components the pairing and the weighing of a body-composition scale as async functions
 * that throw without a peripheral. Weighing also needs a reader of the pair token and mirrors its
 * progress in a status, while the measurement or the error itself goes to the caller.
 */
import {useCallback, useState} from 'react';
import {bluetooth, type Peripheral} from '@/shared/platform/bluetooth';
import type {ReadPairToken} from '../pair-token';
import {measureWeight, pairScales} from './body-composition-scale';

const noDevice = 'No BLE device provided!';

/** The body-composition scale, while it is paired. For callers of their own: the app pairs by `pairAppliance`. */
export const useGattScales = (peripheral: Peripheral | null) => ({
  scalesPair: useCallback(async () => {
    if (!peripheral) throw new Error(noDevice);
    return pairScales(bluetooth, peripheral);
  }, [peripheral]),
});

export type ScalesStatus = 'READY' | 'IN_PROGRESS' | 'SUCCESS' | 'ERROR';

/** The body-composition scale, while somebody stands on it. */
export const useGattScalesMeasure = (peripheral: Peripheral | null, pairToken?: ReadPairToken | null) => {
  const [scalesStatus, setScalesStatus] = useState<ScalesStatus>('READY');
  const measure = async () => {
    if (!peripheral) throw new Error(noDevice);
    if (!pairToken) throw new Error('Error getting pairToken.');
    // Set only after both checks, so a missing peripheral or token leaves the status as it was.
    setScalesStatus('IN_PROGRESS');
    try {
      // The token is read inside the try, so a failed read ends in ERROR too.
      const measurement = await measureWeight(bluetooth, peripheral, await pairToken());
      setScalesStatus('SUCCESS');
      return measurement;
    } catch (error) {
      setScalesStatus('ERROR');
      throw error;
    }
  };
  return {measure, scalesStatus};
};
