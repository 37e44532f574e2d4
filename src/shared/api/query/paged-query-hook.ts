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
  itemsOf: (page: Body) => readonly unknown[];
  /** For lists that tell how long they are. Any other ends with the first page that is not full. */
  totalOf?: (page: Body) => number;
  /** Puts all pages that have come so far into the store that screens read: once a fetch. */
  fills?: (pages: Body[]) => void;
};

/** Makes a hook that reads a list from the cloud page by page, `PAGE_SIZE` items at a time. */
export const pagedQueryHook =
  <Body, Given extends object = object>(define: (given: Given) => Definition<Body>) =>
  (...[given]: Arguments<Given & Outcome<Pages<Body>> & Partial<Options<Body>>>) => {
    const {queryFn, itemsOf, totalOf, fills, ...options} = define(given ?? ({} as Given));
    useOutcome(options.queryKey, given ?? {});
    return useInfiniteQuery({
      ...options,
      ...given,
      queryFn: ({pageParam}) => queryFn(pageParam).then(keep),
      meta: {
        ...options.meta,
        ...given?.meta,
        fill: answer => fills?.((answer as Pages<Body>).pages.map(({data}) => data)),
      },
      initialPageParam: 0,
      getNextPageParam: ({data}, pages) =>
        nextOffset(
          pages.map(page => itemsOf(page.data).length),
          totalOf?.(data),
        ),
    });
  };

/** Where the next page begins, after pages of these sizes. */
export const nextOffset = (sizes: number[], total?: number) => {
  if (total === undefined) return (sizes.at(-1) ?? 0) < PAGE_SIZE ? undefined : sizes.length * PAGE_SIZE;
  const loaded = sizes.reduce((sum, size) => sum + size, 0);
  return loaded < total ? loaded : undefined;
};
