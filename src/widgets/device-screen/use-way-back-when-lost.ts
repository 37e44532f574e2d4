import {useEffect} from 'react';
import type {LocalDevice} from '@/entities/device';
import {useLink} from '@/entities/link';
import {useMove} from '@/shared/routes';

/** For the further pages of an appliance: its control page has the button that connects again. */
export const useWayBackWhenLost = (device: LocalDevice) => {
  const {state} = useLink(device);
  const {toTop} = useMove();
  useEffect(() => {
    if (state === 'lost') toTop();
  }, [state, toTop]);
};
