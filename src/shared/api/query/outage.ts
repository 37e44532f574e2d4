import {isTemporary} from '../error-guard';

type Query = {state: {error: unknown}; isActive: () => boolean};

/** Open queries that the cloud has failed for the moment. The app asks them again by itself. */
const failing = new WeakSet<Query>();

/** Whether a query fails on, as has been told already. */
export const isStillFailing = (query: Query) => failing.has(query) && isTemporary(query.state.error);

/** To be called when a screen opens: it has not heard of the failure yet. */
export const tellAnew = (query: Query) => void failing.delete(query);

/** To be called after each fetch, once its callbacks have run. */
export const noteFetch = (query: Query) => {
  if (isTemporary(query.state.error) && query.isActive()) failing.add(query);
  else failing.delete(query);
};
