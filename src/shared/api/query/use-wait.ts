import {useCallback} from 'react';
import {useRefreshing} from '../use-refreshing';

type Awaited = {
  data: unknown;
  isFetchedAfterMount: boolean;
  refetch: () => Promise<{error: unknown}>;
};

type Wait = {
  /** Nobody knows yet what there is to show. */
  isLoading: boolean;
  /** Given when it could not be had: asks again. */
  onRetry?: () => void;
};

/**
 * For a page that has nothing to show without an answer, unless the phone keeps an earlier one: it waits, or it has failed
 * and says so. It says so also while the cloud is asked again by itself, until the answer is there or somebody presses.
 */
export const useWait = ({data, isFetchedAfterMount, refetch}: Awaited, isKept = false): Wait => {
  const {isRefreshing, onRefresh} = useRefreshing(useCallback(() => refetch(), [refetch]));
  if (isKept || data !== undefined) return {isLoading: false};
  return isFetchedAfterMount && !isRefreshing ? {isLoading: false, onRetry: onRefresh} : {isLoading: true};
};

/** For a page that needs all of them. */
export const joinWaits = (...waits: Wait[]): Wait => {
  const retries = waits.flatMap(({onRetry}) => onRetry ?? []);
  if (retries.length === 0) return {isLoading: waits.some(({isLoading}) => isLoading)};
  const onRetry = () => {
    for (const retry of retries) retry();
  };
  return {isLoading: false, onRetry};
};
