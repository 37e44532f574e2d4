import {useCallback, useState} from 'react';

/** Pull to refresh: on from the pull until what it started has ended, well or badly. */
export const useRefreshing = (refetch: () => Promise<unknown>) => {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const onRefresh = useCallback(() => {
    const end = () => setIsRefreshing(false);
    setIsRefreshing(true);
    refetch().then(end, end);
  }, [refetch]);
  return {isRefreshing, onRefresh};
};
