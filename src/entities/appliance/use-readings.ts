import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect} from 'react';
import type {Link} from '@/entities/link';
import {useFocusPoll} from '@/shared/lib/poll';
import {inTurn} from './line';

/**
 * "always" goes on under the screens above the page; "once" reads as soon as the appliance can be asked; "never" is for a
 * card that only orders.
 */
export type Rhythm = 'inFocus' | 'always' | 'once' | 'never';

type Options<Reading> = {
  link: Link;
  /** The commands that a reading takes. */
  reads: string[];
  read: (link: Link) => Promise<Reading | null>;
  rhythm: Rhythm;
  onReading: (reading: Reading | null) => void;
  /** The page is on top again, or for the first time. */
  onFocus: () => void;
};

/** Reads the state of an appliance as often as its page wants to know it. */
export const useReadings = <Reading>(options: Options<Reading>) => {
  const {link, reads, read, rhythm, onReading, onFocus} = options;
  const canRead = reads.every(link.can);
  const isOnce = rhythm === 'once';
  const isRepeated = rhythm === 'inFocus' || rhythm === 'always';
  const poll = useFocusPoll({
    // The only reading has to show what an order that is still under way will change.
    read: () => (isOnce ? inTurn(link, read) : read(link)),
    onReading,
    every: link.readEvery,
    isOn: canRead && isRepeated,
    startsAtOnce: link.readsAtOnce,
    isPatient: link.carrier !== 'bluetooth',
    inFocusOnly: rhythm === 'inFocus',
  });
  useEffect(() => {
    if (isOnce && canRead) poll.readNow();
  }, [isOnce, canRead, poll]);
  useFocusEffect(
    useCallback(() => {
      if (!isRepeated) return;
      onFocus();
      return poll.dropUnderWay; // the pages above may change what is being read
    }, [isRepeated, onFocus, poll]),
  );
  return poll;
};
