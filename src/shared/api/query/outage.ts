import {isHttpClientErrorGuard, isTemporary} from '../error-guard';

type Query = {state: {error: unknown}; isActive: () => boolean};

/** How open queries fail, as has been told already. The app asks them again by itself. */
let told = new WeakMap<Query, unknown>();

/** Whether a query fails on in the same way, as has been told already. */
export const isStillFailing = (query: Query) =>
  told.has(query) && told.get(query) === kindOf(query.state.error);

/** To be called when a screen opens: it has not heard of the failure yet. */
export const tellAnew = (query: Query) => void told.delete(query);

/** To be called when a person has just heard of the trouble in another way. */
export const noteTold = (query: Query) => void told.set(query, 'trouble');

/** To be called when a person asks: they want to hear whatever comes of it. */
export const tellAllAnew = () => {
  told = new WeakMap();
};

/** To be called after each fetch, once its callbacks have run. */
export const noteFetch = (query: Query) => {
  const {error} = query.state;
  if (error && query.isActive()) told.set(query, kindOf(error));
  else told.delete(query);
};

/** A cloud in trouble fails now in this way, now in that. */
const kindOf = (error: unknown) =>
  isTemporary(error) ? 'trouble' : isHttpClientErrorGuard(error) && error.response?.status;
