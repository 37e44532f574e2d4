import {type QueryKey, useMutationState} from '@tanstack/react-query';

/**
 * What all presses of one kind send at the moment, oldest first, whichever page they came from. A switch shows the last of
 * them, and what is known where there is none: then a refusal has nothing to take back.
 */
export const useUnderWay = <Variables>(mutationKey: QueryKey) =>
  useMutationState({
    filters: {mutationKey, status: 'pending'},
    select: ({state}) => state.variables as Variables,
  });
