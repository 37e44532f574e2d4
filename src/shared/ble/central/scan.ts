import type {BluetoothCentral, Peripheral} from '@/shared/platform/bluetooth';

type Listener = (error: Error | null, peripheral?: Peripheral) => void;

/**
 * The central runs one scan at a time, and all who listen share it: it goes on until the last of them has ended, so
 * that nobody takes the reports from another. Gives the end of this listener's part.
 */
export const createScan = (central: BluetoothCentral) => {
  const listeners = new Set<Listener>();
  let isRunning = false;
  const tell: Listener = (error, peripheral) => {
    if (error) isRunning = false;
    for (const listener of [...listeners]) listener(error, peripheral);
  };
  return (listener: Listener) => {
    listeners.add(listener);
    // Android refuses an app that starts more than five scans in half a minute.
    if (!isRunning) {
      isRunning = true;
      central.startScan(tell);
    }
    return () => {
      if (!listeners.delete(listener) || listeners.size > 0) return;
      isRunning = false;
      central.stopScan();
    };
  };
};
