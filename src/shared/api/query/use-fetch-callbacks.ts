import {hashKey, type QueryCacheNotifyEvent, type QueryKey, useQueryClient} from '@tanstack/react-query';
import {useEffect, useEffectEvent} from 'react';
import {isStillFailing} from './outage';

export type FetchCallbacks<Data> = {
  /** After each fetch that succeeds, with what the cache then holds. */
  onSuccess?: (data: Data) => void;
  /** After a fetch that failed for good; in an outage, after the first. */
  onError?: (error: unknown) => void;
};

/** Calls back about every fetch of a query, for as long as the component is there, whoever had it fetched. */
export const useFetchCallbacks = <Data>(queryKey: QueryKey, {onSuccess, onError}: FetchCallbacks<Data>) => {
  const cache = useQueryClient().getQueryCache();
  const hash = hashKey(queryKey);

  const report = useEffectEvent(({action, query}: QueryCacheNotifyEvent & {type: 'updated'}) => {
    if (action.type === 'success' && !action.manual) onSuccess?.(query.state.data);
    if (action.type === 'error' && !isStillFailing(query)) onError?.(action.error);
  });

  useEffect(
    () =>
      cache.subscribe(event => {
        // The cache also tells of queries that are just being drawn, when nothing may be called back.
        if (event.type === 'updated' && event.query.queryHash === hash) report(event);
      }),
    [cache, hash],
  );
};
