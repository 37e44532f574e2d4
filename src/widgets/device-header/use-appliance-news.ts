import {useEffect, useRef} from 'react';
import {getPropString} from '@/shared/lib/props';
import {Snack, untilTouched} from '@/shared/lib/snack';
import {useDeviceHeaderTitle} from './device-header-title';

type News = {
  name: string;
  status: string;
  /** As the appliance reports it, a number or a text; undefined while it says nothing. */
  fault?: unknown;
  /** What to tell of each fault. Of any other nothing is told. */
  faults?: Partial<Record<string, string>>;
};

/** What an appliance says of itself: its state stands in the header, each new fault shows in a snack. */
export const useApplianceNews = ({name, status, fault, faults}: News) => {
  useDeviceHeaderTitle(name, status);
  const message = getPropString(faults, String(fault));
  const isSilent = fault === undefined;
  const told = useRef<string>(undefined);
  useEffect(() => {
    if (isSilent) return; // after an outage the same fault is no news
    if (message && message !== told.current) Snack.error({message, ...untilTouched});
    told.current = message;
  }, [isSilent, message]);
};
