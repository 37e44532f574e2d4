import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useRef, useState} from 'react';
import {createPoller} from './poller';

type Options<Reading> = {
  /** Asks for the state. When that fails, there is no reading: null. */
  read: () => Promise<Reading | null>;
  /** A reading that equals the last is the same object, so that setting it draws nothing. */
  onReading: (reading: Reading | null) => void;
  /** Milliseconds. */
  every: number;
  /** False while there is nobody to ask. */
  isOn?: boolean;
  /** Reads as soon as the poll begins, also each time it begins again; else after the first period. */
  startsAtOnce?: boolean;
  /** Waits a while for an answer before it asks again: a phone has few connections to the cloud. */
  isPatient?: boolean;
  /** False goes on under the screens that are opened above this one. */
  inFocusOnly?: boolean;
};

/**
 * Reads the state of an appliance, wherever it comes from, as long as its screen is in focus. Nothing arrives once the
 * component has gone.
 *
 *     const {readNow} = useFocusPoll({
 *       read: () => link.send('GetFullProgram'),
 *       onReading: reading => dispatch({type: 'read', reading}),
 *       every: link.readEvery,
 *       isOn: link.can('GetFullProgram'),
 *     });
 *
 * `readNow` reads between two ticks. `dropUnderWay`, called with a command, keeps the readings that were asked for
 * before it from showing the old state.
 */
export const useFocusPoll = <Reading>(options: Options<Reading>) => {
  const {every, isOn = true, startsAtOnce = false, isPatient = false, inFocusOnly = true} = options;
  const latest = useRef(options);
  latest.current = options;
  const [poller] = useState(() =>
    createPoller<Reading>({
      read: () => latest.current.read(),
      onReading: reading => latest.current.onReading(reading),
    }),
  );
  const start = useCallback(() => {
    if (!isOn) return;
    if (startsAtOnce) poller.readNow();
    return poller.start(every, isPatient);
  }, [poller, every, isOn, startsAtOnce, isPatient]);

  useEffect(() => poller.open(), [poller]);
  useFocusEffect(useCallback(() => (inFocusOnly ? start() : undefined), [inFocusOnly, start]));
  useEffect(() => (inFocusOnly ? undefined : start()), [inFocusOnly, start]);

  return poller;
};
