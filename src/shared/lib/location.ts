import {useEffect, useState} from 'react';
import {location} from '@/shared/platform/location';

/** The phone's location services; null until the phone has answered. */
export const useIsLocationOn = () => {
  const [isOn, setIsOn] = useState<boolean | null>(null);
  useEffect(() => {
    location.isOn().then(setIsOn, () => setIsOn(true)); // a phone that can't say has them on
    return location.onChange(setIsOn);
  }, []);
  return isOn;
};
