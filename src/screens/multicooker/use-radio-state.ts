import {useState} from 'react';
import type {Link} from '@/entities/link';
import {useMultiCookerParameters} from '@/entities/multicooker';
import {useFocusPoll} from '@/shared/lib/poll';
import {getPropNumber} from '@/shared/lib/props';

const READ_MS = 5000;

/** Whether the radio plays or looks for a station. It is asked also while its own page lies above. */
export const useRadioState = (device: {model: string}, link: Link, isAvailable: boolean) => {
  const {OFF} = useMultiCookerParameters(device).multiCookerRadioStateMap;
  const [radioState, setRadioState] = useState(OFF);
  useFocusPoll({
    read: () => link.send('GetFullRadio'),
    onReading: reply => setRadioState(known => getPropNumber(reply, 'radioState', known)),
    every: READ_MS,
    isOn: isAvailable && link.can('GetFullRadio'),
    startsAtOnce: true,
    inFocusOnly: false,
  });
  return isAvailable && radioState !== OFF;
};
