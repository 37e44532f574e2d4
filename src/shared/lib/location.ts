import {useEffect, useState} from 'react';
import {location} from '@/shared/platform/location';

/** The phone's location services; counted as on until the phone has answered. */
export const useIsLocationOn = () => {
  const [isOn, setIsOn] = useState(true);
  useEffect(() => {
    location.isOn().then(setIsOn, () => undefined); // unanswered: counted as on
    return location.onChange(setIsOn);
  }, []);
  return isOn;
};
