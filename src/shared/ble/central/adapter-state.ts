/*
 * Translates the adapter's states and shares one subscription to the central among all listeners.
 * The first listener opens it and the last to leave ends it, so `onOff` is called only while
 * somebody listens.
 */
import type {AdapterState, BluetoothCentral} from '@/shared/platform/bluetooth';

/** "Idle" while the state is not known. */
export type BleState = 'PowerOn' | 'PowerOff' | 'Unauthorized' | 'Unsupported' | 'Idle';

const map: Record<AdapterState, BleState> = {
  on: 'PowerOn',
  off: 'PowerOff',
  unauthorized: 'Unauthorized',
  unsupported: 'Unsupported',
  resetting: 'Idle',
  unknown: 'Idle',
};

type Listener = (state: BleState) => void;

/** Follows the adapter while anybody listens; a new listener is told the state at once. */
export const createBleState = (central: BluetoothCentral, onOff: () => void) => {
  const listeners = new Set<Listener>();
  let state: BleState = 'Idle';
  let end: (() => void) | undefined;

  const report = (reported: AdapterState) => {
    state = map[reported];
    if (reported === 'off') onOff();
    // A copy, since listeners may come or go while they are being told.
    for (const listener of [...listeners]) listener(state);
  };

  return {
    addListener: (listener: Listener) => {
      // Added before subscribing, so that a state reported during `onState` reaches it too.
      listeners.add(listener);
      if (end) listener(state);
      else end = central.onState(report);
    },
    removeListener: (listener: Listener) => {
      listeners.delete(listener);
      if (listeners.size > 0) return;
      end?.();
      end = undefined;
    },
  };
};
