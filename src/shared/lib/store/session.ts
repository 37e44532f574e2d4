import {createDomain, createStore} from 'effector';

/** The stores whose data belongs to the signed-in user. */
export const sessionDomain = createDomain('session');

export const resetSessionDomainStores = sessionDomain.createEvent();

sessionDomain.onCreateStore($store => $store.reset(resetSessionDomainStores));

/** Signing out begins the next one. What was asked in one session is never stored in another. */
export const $sessionNumber = createStore(1).on(resetSessionDomainStores, number => number + 1);
