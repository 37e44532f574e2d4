import {createEffect, sample} from 'effector';
import {createRecordStore} from '@/shared/lib/store';
import {
  type CreateAuthCredentialsResponse,
  getTokenFromKeychain,
  saveTokensToKeychain,
} from './token-storage';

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

export const saveTokenPairFx = createEffect(async (tokens: CreateAuthCredentialsResponse) => {
  await saveTokensToKeychain(tokens).catch(() => {
    throw new Error('Failed to save tokens');
  });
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
