import {
  type InfiniteData,
  type QueryKey,
  type UseInfiniteQueryOptions,
  useInfiniteQuery,
} from '@tanstack/react-query';
import type {AxiosResponse} from 'axios';
import {useCallback, useEffect, useState} from 'react';
import type {Page} from '../page-of';
import {unusable} from '../read-answer';
import {type Answer, type Arguments, keep} from './query-hook';
import {type FetchCallbacks, useFetchCallbacks} from './use-fetch-callbacks';

export const PAGE_SIZE = 20;

type Pages<Body> = InfiniteData<Answer<Body>, number>;

type Options<Body> = Omit<
  UseInfiniteQueryOptions<Answer<Body>, Error, Pages<Body>, QueryKey, number>,
  'queryKey' | 'queryFn' | 'select' | 'initialPageParam' | 'getNextPageParam'
>;

type Definition<Body> = Options<Body> & {
  queryKey: QueryKey;
  queryFn: (offset: number) => Promise<AxiosResponse<Body>>;
  itemsOf: (page: Body) => readonly unknown[];
  /** Puts all pages that have come so far into the store that screens read: once a fetch. */
  fills?: (pages: Body[]) => void;
};

/**
 * Makes a hook that reads a list from the cloud page by page, `PAGE_SIZE` items at a time. `loadMore` is for the end of
 * the list on the screen: it may be reached at any time, and as often as one likes.
 */
export const pagedQueryHook =
  <Body extends Page, Given extends object = object>(define: (given: Given) => Definition<Body>) =>
  (...[given]: Arguments<Given & FetchCallbacks<Pages<Body>> & Partial<Options<Body>>>) => {
    const {queryFn, itemsOf, fills, ...options} = define(given ?? ({} as Given));
    useFetchCallbacks(options.queryKey, given ?? {});
    const query = useInfiniteQuery({
      ...options,
      ...given,
      queryFn: async ({pageParam}) => {
        const answer = await queryFn(pageParam);
        // Nobody may say that there is nothing.
        if (pageParam === 0 && answer.data.leftOut && !itemsOf(answer.data).length) throw unusable(answer);
        return keep(answer);
      },
      meta: {
        ...options.meta,
        ...given?.meta,
        fill: answer => fills?.((answer as Pages<Body>).pages.map(({data}) => data)),
      },
      initialPageParam: 0,
      getNextPageParam: ({data}, pages) =>
        nextOffset(
          pages.map(page => itemsOf(page.data).length + page.data.leftOut),
          data.total,
        ),
    });
    return {...query, loadMore: useLoadMore(query)};
  };

type Loading = {
  hasNextPage: boolean;
  isFetching: boolean;
  isFetchingNextPage: boolean;
  isFetchNextPageError: boolean;
  fetchNextPage: () => unknown;
};

/** A list tells only once that its end was reached: while it is read anew, the next page waits until that is done. */
const useLoadMore = ({fetchNextPage, hasNextPage, isFetching, ...query}: Loading) => {
  const {isFetchingNextPage, isFetchNextPageError} = query;
  const [isWanted, setIsWanted] = useState(false);
  // Whoever waits at the end has the page that failed once the list could be read again.
  useEffect(() => (isFetchNextPageError ? () => setIsWanted(true) : undefined), [isFetchNextPageError]);
  useEffect(() => {
    if (!isWanted || (hasNextPage && isFetching)) return;
    setIsWanted(false);
    if (hasNextPage) fetchNextPage();
  }, [isWanted, isFetching, hasNextPage, fetchNextPage]);
  return useCallback(
    () => setIsWanted(hasNextPage && !isFetchingNextPage),
    [hasNextPage, isFetchingNextPage],
  );
};

/** Where the next page begins, after pages of these sizes. */
export const nextOffset = (sizes: number[], total?: number) => {
  if (total === undefined) return (sizes.at(-1) ?? 0) < PAGE_SIZE ? undefined : sizes.length * PAGE_SIZE;
  const loaded = sizes.reduce((sum, size) => sum + size, 0);
  return loaded < total ? loaded : undefined;
};
