/*
 * Hands a component the adapter's state. Both callbacks pass the same setter, so `stopWatch`
 * removes just what `startWatch` has added.
 */
import {useCallback, useState} from 'react';
import type {BleState} from './adapter-state';
import {sdk} from './sdk';

/** "Idle" until the first report after `startWatch`. */
export const useBleState = () => {
  const [state, setState] = useState<BleState>('Idle');
  const startWatch = useCallback(() => sdk.state.addListener(setState), []);
  const stopWatch = useCallback(() => sdk.state.removeListener(setState), []);
  return {state, startWatch, stopWatch};
};
