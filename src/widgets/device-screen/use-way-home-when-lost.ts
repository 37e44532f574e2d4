import {useEffect} from 'react';
import type {LocalDevice} from '@/entities/device';
import {useLink} from '@/entities/link';
import {useMove} from '@/shared/routes';

/** For the pages above an appliance's home page, which has the button that connects again. */
export const useWayHomeWhenLost = (device: LocalDevice) => {
  const {state} = useLink(device);
  const {toTop} = useMove();
  useEffect(() => {
    if (state === 'lost') toTop();
  }, [state, toTop]);
};
