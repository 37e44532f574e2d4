import {createEffect, sample} from 'effector';
import type {CreateAuthCredentialsResponse} from '@/shared/api';
import {createRecordStore, thisSession} from '@/shared/lib/store';
import {getTokenFromKeychain, saveTokensToKeychain} from './token-storage';

/** In memory only. Besides the access token it holds what the account screens hand from step to step. */
export type AuthTokens = {
  accessToken?: string;
  captchaToken?: string | null;
  attemptToken?: string | null;
  registrationToken?: string | null;
  recoveryToken?: string | null;
};

export const {
  $store: $tokenStore,
  update: updateAuthTokens,
  reset: resetAuthTokens,
} = createRecordStore<AuthTokens>({}, {session: true});

/** If the session ends while the tokens are being kept, nobody is signed in. */
export const saveTokenPairFx = createEffect(async (tokens: CreateAuthCredentialsResponse) => {
  const session = thisSession();
  await saveTokensToKeychain(tokens).catch(() => {
    throw new Error('Failed to save tokens');
  });
  if (session.isOver()) throw new Error('The session has ended');
  return tokens;
});

export const updateAccessTokenFromKeychainFx = createEffect(async () => {
  const accessToken = await getTokenFromKeychain('ACCESS');
  if (!accessToken) throw new Error('Failed to get token');
  return accessToken;
});

sample({clock: saveTokenPairFx.doneData, fn: ({accessToken}) => ({accessToken}), target: updateAuthTokens});
sample({
  clock: updateAccessTokenFromKeychainFx.doneData,
  fn: accessToken => ({accessToken}),
  target: updateAuthTokens,
});
