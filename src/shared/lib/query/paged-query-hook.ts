import {
  type InfiniteData,
  type QueryKey,
  type UseInfiniteQueryOptions,
  useInfiniteQuery,
} from '@tanstack/react-query';
import {type Answer, type Arguments, keep} from './query-hook';
import {type Outcome, useOutcome} from './use-outcome';

export const PAGE_SIZE = 20;

type Pages<Body> = InfiniteData<Answer<Body>, number>;

type Options<Body> = Omit<
  UseInfiniteQueryOptions<Answer<Body>, Error, Pages<Body>, QueryKey, number>,
  'queryKey' | 'queryFn' | 'select' | 'initialPageParam' | 'getNextPageParam'
>;

type Definition<Body> = Options<Body> & {
  queryKey: QueryKey;
  queryFn: (offset: number) => Promise<Answer<Body>>;
  /** Where the next page begins; undefined after the last one. */
  nextOffset: (pages: Body[]) => number | undefined;
};

/** Makes a hook that reads a list from the cloud page by page. */
export const pagedQueryHook =
  <Body, Given extends object = object>(define: (given: Given) => Definition<Body>) =>
  (...[given]: Arguments<Given & Outcome<Pages<Body>> & Partial<Options<Body>>>) => {
    const {queryFn, nextOffset, ...options} = define(given ?? ({} as Given));
    useOutcome(options.queryKey, given ?? {});
    return useInfiniteQuery({
      ...options,
      ...given,
      queryFn: ({pageParam}) => queryFn(pageParam).then(keep),
      initialPageParam: 0,
      getNextPageParam: (_last, pages) => nextOffset(pages.map(({data}) => data)),
    });
  };

/** For lists whose end shows in a page that is not full. */
export const untilShortPage =
  <Body>(itemsOf: (page: Body) => unknown[]) =>
  (pages: Body[]) => {
    const last = pages.at(-1);
    return last && itemsOf(last).length >= PAGE_SIZE ? pages.length * PAGE_SIZE : undefined;
  };

/** For lists that tell how long they are. */
export const untilTotal =
  <Body extends {total: number}>(itemsOf: (page: Body) => unknown[]) =>
  (pages: Body[]) => {
    const loaded = pages.flatMap(itemsOf).length;
    return (pages.at(-1)?.total ?? 0) > loaded ? loaded : undefined;
  };
