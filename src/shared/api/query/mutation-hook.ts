import {type QueryClient, type QueryKey, type UseMutationOptions, useMutation} from '@tanstack/react-query';

type Options<Answer, Variables> = Omit<UseMutationOptions<Answer, Error, Variables>, 'mutationFn'>;

type Definition<Answer, Variables> = Options<Answer, Variables> & {
  mutationFn: (variables: Variables) => Promise<Answer>;
  /** What success makes stale. Open screens read it again in the background. */
  invalidates?: (variables: Variables) => QueryKey[];
  /** The same, and the caller hears of the success only when they have read it. */
  waitsFor?: (variables: Variables) => QueryKey[];
};

type Given<Answer, Variables> = Options<Answer, Variables> & {
  /** At once when the cloud has taken it, before what `waitsFor` names is read again. */
  onAccepted?: (variables: Variables) => void;
};

/** Makes a hook that sends something to the cloud. */
export const mutationHook =
  <Answer, Variables = void>({invalidates, waitsFor, ...definition}: Definition<Answer, Variables>) =>
  ({onAccepted, ...options}: Given<Answer, Variables> = {}) => {
    const mutation = useMutation({
      ...definition,
      ...options,
      onSuccess: async (...success) => {
        const [, variables, , {client}] = success;
        onAccepted?.(variables);
        invalidate(client, invalidates?.(variables));
        await invalidate(client, waitsFor?.(variables));
        return (options.onSuccess ?? definition.onSuccess)?.(...success);
      },
    });
    return {...mutation, isLoading: mutation.isPending};
  };

const invalidate = (client: QueryClient, keys: QueryKey[] = []) =>
  Promise.all(keys.map(queryKey => client.invalidateQueries({queryKey})));
