import {combine, createEvent, sample} from 'effector';
import {useUnit} from 'effector-react';
import {createAppStore, resetSessionDomainStores} from '@/shared/lib/store';
import {$tokenStore, updateAccessTokenFromKeychainFx} from './token-store';
import {restoreWiFi} from './wifi-store';

const authorizeUser = createEvent();
export const resetAuthorization = createEvent();

export const $authStore = createAppStore({isLoggedIn: false})
  .on(authorizeUser, () => ({isLoggedIn: true}))
  .reset(resetAuthorization);

const $hasAccessToken = $tokenStore.map(({accessToken}) => Boolean(accessToken));

// Whoever holds an access token is signed in, until the session is cleared.
sample({clock: $hasAccessToken, filter: Boolean, target: authorizeUser});

/** Null until the phone has said whether it keeps a token, which takes a few milliseconds at start. */
const $isLoggedIn = combine(
  $authStore,
  $hasAccessToken,
  createAppStore(false).on(updateAccessTokenFromKeychainFx.finally, () => true),
  ({isLoggedIn}, hasToken, isKnown) => isLoggedIn || hasToken || (isKnown ? false : null),
);

export const useIsLoggedIn = () => useUnit($isLoggedIn);

/** Begins with what the phone keeps from the last run. */
export const restoreSession = () => {
  // Nobody is signed in. The phone may have lost the tokens alone: the rest is not for whoever signs in next.
  updateAccessTokenFromKeychainFx().catch(() => resetSessionDomainStores());
  restoreWiFi();
};
