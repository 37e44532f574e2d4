import {useCallback, useState} from 'react';
import {gotNoAnswer, reportNoAnswer} from './error-guard';

type Fetched = {error: unknown};

/** Pull to refresh: on from the pull until what it started has ended. Whoever pulled hears when no answer came. */
export const useRefreshing = (refetch: () => Promise<Fetched | Fetched[]>) => {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const onRefresh = useCallback(async () => {
    setIsRefreshing(true);
    const fetched = [await refetch()].flat();
    setIsRefreshing(false);
    reportNoAnswer(fetched.map(({error}) => error).find(gotNoAnswer));
  }, [refetch]);
  return {isRefreshing, onRefresh};
};
