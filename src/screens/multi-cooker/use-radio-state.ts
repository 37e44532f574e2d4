import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useState} from 'react';
import type {Link} from '@/entities/link';
import {useMultiCookerParameters} from '@/entities/multi-cooker';
import {useFocusPoll} from '@/shared/lib/poll';
import {getPropNumber} from '@/shared/lib/props';

const READ_MS = 5000;

/**
 * Whether the radio plays or looks for a station. It is asked also while its own page lies above, and at once when that
 * has gone.
 */
export const useRadioState = (device: {model: string}, link: Link, isAvailable: boolean) => {
  const {OFF} = useMultiCookerParameters(device).multiCookerRadioStateMap;
  const [radioState, setRadioState] = useState(OFF);
  const isOn = isAvailable && link.can('GetFullRadio');
  const {readNow} = useFocusPoll({
    read: () => link.send('GetFullRadio'),
    onReading: reply => setRadioState(known => getPropNumber(reply, 'radioState', known)),
    every: READ_MS,
    isOn,
    isPatient: link.carrier !== 'bluetooth',
    inFocusOnly: false,
  });
  useFocusEffect(
    useCallback(() => {
      if (isOn) readNow();
    }, [isOn, readNow]),
  );
  return isAvailable && radioState !== OFF;
};
