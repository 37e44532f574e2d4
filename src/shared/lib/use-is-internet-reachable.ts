import {useEffect, useState} from 'react';
import {network} from '@/shared/platform/network';

/** Null until the phone has said. */
export const useIsInternetReachable = () => {
  const [isReachable, setIsReachable] = useState(network.isReachable);
  useEffect(() => network.onChange(setIsReachable), []);
  return isReachable;
};
