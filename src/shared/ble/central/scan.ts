import type {BluetoothCentral, Peripheral} from '@/shared/platform/bluetooth';
import {foreground} from '@/shared/platform/foreground';

type Listener = (error: Error | null, peripheral?: Peripheral) => void;

/** Android refuses an app that starts more than five scans in half a minute. */
const RUNS_ON_MS = 7000;

/**
 * The central runs one scan at a time, and all who listen share it, so that nobody takes the reports from another. It
 * runs on for a while after the last of them, for whoever comes next, and rests while the app is away. `listen` returns
 * what ends the listening.
 */
export const createScan = (central: BluetoothCentral) => {
  const listeners = new Set<Listener>();
  let isRunning = false;
  let stopping: ReturnType<typeof setTimeout> | undefined;

  const tell: Listener = (error, peripheral) => {
    if (error) isRunning = false;
    for (const listener of [...listeners]) listener(error, peripheral);
  };
  const start = () => {
    if (isRunning || !foreground.isInFront()) return;
    isRunning = true;
    central.startScan(tell);
  };
  const stop = () => {
    clearTimeout(stopping);
    if (isRunning) central.stopScan();
    isRunning = false;
  };
  foreground.onChange(isInFront => {
    if (!isInFront) stop();
    else if (listeners.size > 0) start();
  });

  return {
    listen: (listener: Listener) => {
      clearTimeout(stopping);
      listeners.add(listener);
      start();
      return () => {
        if (listeners.delete(listener) && listeners.size === 0) stopping = setTimeout(stop, RUNS_ON_MS);
      };
    },
    /** Some phones can't connect while they scan. */
    stopUnheard: () => {
      if (listeners.size === 0) stop();
    },
  };
};

export type Scan = ReturnType<typeof createScan>;
