import {type QueryClient, type QueryKey, type UseMutationOptions, useMutation} from '@tanstack/react-query';
import {useCallback, useRef} from 'react';
import {noop} from '@/shared/lib/handlers';
import {useWhenOnTop} from '@/shared/lib/navigation';

type Options<Answer, Variables> = Omit<UseMutationOptions<Answer, Error, Variables>, 'mutationFn'>;

type Definition<Answer, Variables> = Options<Answer, Variables> & {
  mutationFn: (variables: Variables) => Promise<Answer>;
  /** What success makes stale. Open screens read it again in the background. */
  invalidates?: (variables: Variables) => QueryKey[];
  /** The same, and the caller hears of the success only when they have read it. */
  waitsFor?: (variables: Variables) => QueryKey[];
  /** For the rows of a list, which don't wait for each other. */
  severalAtOnce?: boolean;
};

type Given<Answer, Variables> = Options<Answer, Variables> & {
  /** At once when the cloud has taken it, before what `waitsFor` names is read again. */
  onAccepted?: (variables: Variables) => void;
};

/** Makes a hook that sends something to the cloud. */
export const mutationHook =
  <Answer, Variables = void>({
    invalidates,
    waitsFor,
    severalAtOnce = false,
    ...definition
  }: Definition<Answer, Variables>) =>
  ({onAccepted, ...options}: Given<Answer, Variables> = {}) => {
    const mutation = useMutation({
      ...definition,
      ...options,
      onSuccess: async (...success) => {
        const [, variables, , {client}] = success;
        onAccepted?.(variables);
        invalidate(client, invalidates?.(variables));
        await invalidate(client, waitsFor?.(variables));
        await definition.onSuccess?.(...success);
        return options.onSuccess?.(...success);
      },
      onError: async (...failure) => {
        await definition.onError?.(...failure);
        return options.onError?.(...failure);
      },
    });
    const send = useSend<Answer, Variables>(mutation.mutateAsync as never, severalAtOnce);
    return {...mutation, send, isLoading: mutation.isPending};
  };

/**
 * Sends what a person pressed for. A press while one is under way does nothing. `goOn` moves on from the page, if that is
 * still on top; data and news don't belong there, since they have to come in any case.
 */
const useSend = <Answer, Variables>(
  mutateAsync: (variables: Variables) => Promise<Answer>,
  severalAtOnce: boolean,
) => {
  const whenOnTop = useWhenOnTop();
  const isUnderWay = useRef(false);
  return useCallback(
    async (variables: Variables, goOn?: (answer: Answer) => void) => {
      if (isUnderWay.current && !severalAtOnce) return;
      isUnderWay.current = true;
      const move = (answer: Answer) => goOn && whenOnTop(() => goOn(answer));
      await mutateAsync(variables).then(move, noop); // `onError` has told of a failure
      isUnderWay.current = false;
    },
    [mutateAsync, severalAtOnce, whenOnTop],
  );
};

const invalidate = (client: QueryClient, keys: QueryKey[] = []) =>
  Promise.all(keys.map(queryKey => client.invalidateQueries({queryKey})));
