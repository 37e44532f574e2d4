import {useCallback, useState} from 'react';
import {tryAgain} from '@/shared/lib/snack';
import {reportUntaken} from './error-guard';
import {tellAllAnew} from './query/outage';

type Fetched = {error: unknown};

/** Pull to refresh: on from the pull until what it started has ended. Whoever pulled hears when that failed. */
export const useRefreshing = (refetch: () => Promise<Fetched | Fetched[]>) => {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const onRefresh = useCallback(async () => {
    setIsRefreshing(true);
    tellAllAnew();
    tryAgain();
    const fetched = [await refetch()].flat();
    setIsRefreshing(false);
    for (const {error} of fetched) if (error) reportUntaken(error);
  }, [refetch]);
  return {isRefreshing, onRefresh};
};
