import {type QueryKey, type UseQueryOptions, useQuery} from '@tanstack/react-query';
import {type FetchCallbacks, useFetchCallbacks} from './use-fetch-callbacks';

/** What the cache keeps of an answer. The rest changes each time, and would redraw a page on which nothing has changed. */
export type Answer<Body> = {status: number; data: Body};

type Options<Body> = Omit<UseQueryOptions<Answer<Body>>, 'queryKey' | 'queryFn' | 'select'>;

type Definition<Body> = Options<Body> & {
  queryKey: QueryKey;
  queryFn: () => Promise<Answer<Body>>;
  /** Puts what came into the store that screens read: once a fetch, and never an answer that a newer one overtook. */
  fills?: (body: Body) => void;
  /** For a failure that says the same on every screen: once a fetch, however many screens show the query. */
  tellFailure?: (error: unknown) => void;
};

/** Makes a hook that reads from the cloud. It takes the parameters, the callbacks and any options in one record. */
export const queryHook =
  <Body, Given extends object = object>(define: (given: Given) => Definition<Body>) =>
  (...[given]: Arguments<Given & FetchCallbacks<Answer<Body>> & Partial<Options<Body>>>) => {
    const {queryFn, fills, tellFailure, ...options} = define(given ?? ({} as Given));
    useFetchCallbacks(options.queryKey, given ?? {});
    return useQuery({
      ...options,
      ...given,
      queryFn: () => queryFn().then(keep),
      meta: {
        ...options.meta,
        ...given?.meta,
        fill: answer => fills?.((answer as Answer<Body>).data),
        tellFailure,
      },
    });
  };

/** One record, which may be left out when nothing in it is required. */
export type Arguments<Given> = Record<never, never> extends Given ? [given?: Given] : [given: Given];

export const keep = <Body>({status, data}: Answer<Body>): Answer<Body> => ({status, data});
