import {
  hashKey,
  type QueryClient,
  type QueryKey,
  type UseMutationOptions,
  useMutation,
} from '@tanstack/react-query';
import {useCallback, useRef} from 'react';
import {useWhenOnTop} from '@/shared/lib/navigation';
import {endOrTimeout} from '@/shared/lib/promises';
import {tryAgain} from '@/shared/lib/snack';
import {isTemporary} from '../error-guard';
import {noteTold} from './outage';

type Options<Answer, Variables> = Omit<UseMutationOptions<Answer, Error, Variables>, 'mutationFn'>;

type Definition<Answer, Variables> = Options<Answer, Variables> & {
  mutationFn: (variables: Variables) => Promise<Answer>;
  /** What success makes stale, and a lost answer may. Open screens read it again in the background. */
  invalidates?: (variables: Variables) => QueryKey[];
  /** The same, and the caller hears of the success only when they have read it, or take too long. */
  waitsFor?: (variables: Variables) => QueryKey[];
  /**
   * What only a lost answer makes stale: of a success the phone knows by itself what it has changed. Only a reading that is
   * under way by then begins anew.
   */
  doubts?: (variables: Variables) => QueryKey[];
  /**
   * Presses that are not ignored while another is under way: "different" ones, as on the rows of a list, or "all", where
   * somebody may choose to and fro. A `scope` keeps them in their order.
   */
  severalAtOnce?: Several;
};

type Several = 'different' | 'all';

/** How long a success waits for the lists that it has changed. */
const PATIENCE_MS = 3000;

/** Makes a hook that sends something to the cloud. */
export const mutationHook =
  <Answer, Variables = void>({
    invalidates,
    waitsFor,
    doubts,
    mutationFn,
    severalAtOnce,
    ...definition
  }: Definition<Answer, Variables>) =>
  (options: Options<Answer, Variables> = {}) => {
    const mutation = useMutation({
      ...definition,
      ...options,
      // Not what else the library hands over: a native function would refuse it.
      mutationFn: variables => mutationFn(variables),
      onSuccess: async (...success) => {
        const [, variables, , {client}] = success;
        await definition.onSuccess?.(...success);
        const overtaken = doubts?.(variables).filter(queryKey => client.isFetching({queryKey}));
        readAnew(client, [invalidates?.(variables) ?? [], overtaken ?? []].flat());
        await endOrTimeout(readAnew(client, waitsFor?.(variables)), PATIENCE_MS);
        return options.onSuccess?.(...success);
      },
      onError: async (...failure) => {
        const [error, variables, , {client}] = failure;
        await definition.onError?.(...failure);
        if (isTemporary(error)) {
          readInDoubt(
            client,
            [invalidates, waitsFor, doubts].flatMap(keysOf => keysOf?.(variables) ?? []),
          );
        }
        return options.onError?.(...failure);
      },
    });
    const send = useSend<Answer, Variables>(mutation.mutateAsync as never, severalAtOnce);
    const {isPending, variables, error, isError, isSuccess} = mutation;
    return {
      send,
      error,
      isError,
      isSuccess,
      isLoading: isPending,
      /** What is being sent: a choice shows at once, and goes back if it is refused. */
      underWay: isPending ? variables : undefined,
    };
  };

/**
 * Sends what a person pressed for. A press while one is under way does nothing. `goOn` moves on from the page, if that is
 * still on top; data and news don't belong there, since they have to come in any case.
 */
const useSend = <Answer, Variables>(
  mutateAsync: (variables: Variables) => Promise<Answer>,
  severalAtOnce?: Several,
) => {
  const whenOnTop = useWhenOnTop();
  const underWay = useRef(new Set<string>());
  const hasFailed = useRef(false);
  return useCallback(
    async (variables: Variables, goOn?: (answer: Answer) => void) => {
      const press = severalAtOnce ? hashKey([variables]) : 'any';
      if (underWay.current.has(press) && severalAtOnce !== 'all') return;
      underWay.current.add(press);
      if (hasFailed.current) tryAgain();
      const move = (answer: Answer) => {
        hasFailed.current = false;
        if (goOn) whenOnTop(() => goOn(answer));
      };
      const stay = () => {
        hasFailed.current = true; // `onError` has told of it
      };
      await mutateAsync(variables).then(move, stay);
      underWay.current.delete(press);
    },
    [mutateAsync, severalAtOnce, whenOnTop],
  );
};

/** The cloud may have done what failed, and only its answer was lost. The lists tell of no failure beside that one. */
const readInDoubt = (client: QueryClient, keys: QueryKey[]) => {
  for (const queryKey of keys) client.getQueryCache().findAll({queryKey}).forEach(noteTold);
  readAnew(client, keys);
};

/**
 * For what has changed. A reading that is under way may be older than the change, and would undo it: whoever waits for it
 * gets the new one. Left to itself, the library would go on with a first reading, and with one that no open screen shows.
 */
export const readAnew = (client: QueryClient, keys: QueryKey[] = []) =>
  Promise.all(
    keys.map(queryKey => {
      client.cancelQueries({queryKey}, {silent: true});
      return client.invalidateQueries({queryKey});
    }),
  );
