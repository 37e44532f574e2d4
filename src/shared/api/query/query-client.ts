import {focusManager, MutationCache, onlineManager, QueryCache, QueryClient} from '@tanstack/react-query';
import {AxiosError} from 'axios';
import {foreground} from '@/shared/platform/foreground';
import {network} from '@/shared/platform/network';
import {hasStatus, isHttpClientErrorGuard, isTemporary, reportUntaken} from '../error-guard';
import {isStillFailing, noteFetch, tellAnew} from './outage';

declare module '@tanstack/react-query' {
  interface Register {
    queryMeta: Meta;
    mutationMeta: Meta;
  }
}

type Meta = {
  /** A person waits for it, and hears of any failure until it is there. So it is with mutations, unless they say no. */
  isPressed?: boolean;
  fill?: (answer: unknown) => void;
  tellFailure?: (error: unknown) => void;
};

/** How long an open screen waits before it asks a cloud in trouble again. */
const ASK_AGAIN_MS = 15_000;

const mutationCache = new MutationCache();

// Comes after all callbacks of the request, which may have said it better.
mutationCache.subscribe(event => {
  if (event.type !== 'updated' || event.action.type !== 'error') return;
  const {error} = event.action;
  if (event.mutation.meta?.isPressed !== false) reportUntaken(error);
  // Another phone has deleted what was to be changed here: whatever lists it on this one is outdated.
  if (hasStatus(error, 404)) queryClient.invalidateQueries({}, {cancelRefetch: false});
});

export const queryClient = new QueryClient({
  queryCache: new QueryCache({
    onSuccess: (_answer, query) => {
      noteFetch(query);
      query.meta?.fill?.(query.state.data);
    },
    onError: (error, query) => {
      if (!isStillFailing(query)) {
        query.meta?.tellFailure?.(error);
        if (query.meta?.isPressed && query.state.data === undefined) reportUntaken(error);
      }
      noteFetch(query);
    },
  }),
  mutationCache,
  defaultOptions: {
    // Without a network a request fails at once. Held back, a command would reach the appliance minutes later.
    queries: {
      networkMode: 'always',
      refetchOnReconnect: true,
      // A lost line may be back at once. Whoever has waited for a time-out doesn't wait for three.
      retry: (failures, error) => failures < 2 && isLineLost(error),
      refetchInterval: ({state}) => isTemporary(state.error) && ASK_AGAIN_MS,
    },
    mutations: {networkMode: 'always'},
  },
});

queryClient.getQueryCache().subscribe(event => {
  if (event.type === 'observerAdded' && isShown(event.observer)) tellAnew(event.query);
});

/** Whoever only has a store filled, and draws nothing of the query, has nobody to tell of its failures. */
const isShown = ({options}: {options: {notifyOnChangeProps?: unknown}}) =>
  !Array.isArray(options.notifyOnChangeProps) || options.notifyOnChangeProps.length > 0;

const isLineLost = (error: unknown) => isHttpClientErrorGuard(error) && error.code === AxiosError.ERR_NETWORK;

focusManager.setEventListener(setFocused =>
  foreground.onChange(isInFront => {
    if (isInFront) outdateWhatIsFromLater();
    setFocused(isInFront);
  }),
);

onlineManager.setEventListener(setOnline =>
  network.onChange(isReachable => setOnline(isReachable !== false)),
);

/** The phone's clock may have been set back. What was read before would count as fresh until it is that late again. */
const outdateWhatIsFromLater = () =>
  queryClient.invalidateQueries({
    predicate: ({state}) => state.dataUpdatedAt > Date.now(),
    refetchType: 'none',
  });
