import {focusManager, MutationCache, onlineManager, QueryCache, QueryClient} from '@tanstack/react-query';
import {foreground} from '@/shared/platform/foreground';
import {network} from '@/shared/platform/network';
import {gotNoAnswer, reportNoAnswer} from '../error-guard';

declare module '@tanstack/react-query' {
  interface Register {
    queryMeta: Meta;
    mutationMeta: Meta;
  }
}

type Meta = {
  /** A person waits for it, and hears of it when no answer comes. So it is with mutations, unless they say no. */
  isPressed?: boolean;
  fill?: (answer: unknown) => void;
  tellFailure?: (error: unknown) => void;
};

export const queryClient = new QueryClient({
  queryCache: new QueryCache({
    onSuccess: (_answer, {meta, state}) => meta?.fill?.(state.data),
    onError: (error, {meta}) => {
      meta?.tellFailure?.(error);
      if (meta?.isPressed) reportNoAnswer(error);
    },
  }),
  mutationCache: new MutationCache({
    onError: (error, _variables, _result, {meta}) => meta?.isPressed !== false && reportNoAnswer(error),
  }),
  defaultOptions: {
    // Without a network a request fails at once. Held back, a command would reach the appliance minutes later.
    queries: {
      networkMode: 'always',
      refetchOnReconnect: true,
      retry: (failures, error) => failures < 2 && gotNoAnswer(error),
    },
    mutations: {networkMode: 'always'},
  },
});

focusManager.setEventListener(setFocused => foreground.onChange(setFocused));
onlineManager.setEventListener(setOnline =>
  network.onChange(isReachable => setOnline(isReachable !== false)),
);
