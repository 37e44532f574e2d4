import {useEffect, useState} from 'react';
import type {LocalDevice} from '@/entities/device';
import {useFocusPoll} from '@/shared/lib/poll';

const READ_MS = 3000;

type Options<State, Reading> = {
  initial: State;
  read: (deviceId: string) => Promise<Reading>;
  /** What the card shows after a reading; null is one that failed. */
  show: (state: State, reading: Reading | null) => State;
};

/**
 * What the card of a device shows: read as soon as the card is there, then as long as the screen is in focus. A device
 * that does not show its state is not read.
 */
export const useCardState = <State, Reading>(
  {id, isShowStatus}: LocalDevice,
  {initial, read, show}: Options<State, Reading>,
) => {
  const [state, setState] = useState(initial);
  const isOn = isShowStatus === true;
  const {readNow, dropUnderWay} = useFocusPoll<Reading>({
    read: () => read(id),
    onReading: reading => {
      const next = show(state, reading);
      if (next !== state) setState(next); // React would draw once more to find that out
    },
    every: READ_MS,
    isOn,
  });
  useEffect(() => {
    if (isOn) readNow();
  }, [isOn, readNow]);
  return [state, setState, dropUnderWay] as const;
};
