export {mutationHook} from './mutation-hook';
export {PAGE_SIZE, pagedQueryHook, untilShortPage, untilTotal} from './paged-query-hook';
export {queryClient} from './query-client';
export {type Answer, queryHook} from './query-hook';
export {type Outcome, useOutcome} from './use-outcome';
