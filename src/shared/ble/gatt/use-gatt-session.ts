import {useEffect, useRef, useState} from 'react';
import {bluetooth, type Peripheral} from '@/shared/platform/bluetooth';
import {type GattLayout, type GattSession, openGattSession} from './session';

/** The opened service of a connected appliance; null until it is open, and for an appliance that lacks it. */
export const useGattSession = <Key extends string>(
  peripheral: Peripheral | null,
  layout: GattLayout<Key>,
) => {
  const [session, setSession] = useState<GattSession<Key> | null>(null);
  useEffect(() => {
    if (!peripheral) return;
    let isGone = false;
    openGattSession(bluetooth, peripheral, layout).then(
      opened => !isGone && setSession(opened),
      () => undefined, // the page stays as empty as it is
    );
    return () => {
      isGone = true;
      setSession(null);
    };
  }, [peripheral, layout]);
  return session;
};

/** What the frames of a characteristic have told so far. One that tells nothing new draws nothing. */
export const useGattReports = <Key extends string, Reading>(
  session: GattSession<Key> | null,
  key: Key,
  initial: Reading,
  afterFrame: (reading: Reading, frame: Uint8Array) => Reading,
) => {
  const [reading, draw] = useState(initial);
  const latest = useRef(initial);
  useEffect(
    () =>
      session?.subscribe(key, frame => {
        const next = afterFrame(latest.current, frame);
        if (JSON.stringify(next) === JSON.stringify(latest.current)) return;
        latest.current = next;
        draw(next);
      }),
    [session, key, afterFrame],
  );
  return reading;
};
