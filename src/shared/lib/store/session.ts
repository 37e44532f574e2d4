import {createDomain} from 'effector';

/** The stores whose data belongs to the signed-in user. */
export const sessionDomain = createDomain('session');

export const resetSessionDomainStores = sessionDomain.createEvent();

sessionDomain.onCreateStore($store => $store.reset(resetSessionDomainStores));
