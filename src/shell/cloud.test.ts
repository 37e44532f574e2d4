/*
 * Checks what a 401 does to the stored tokens in two states, first with a sign-up's token alone
 * and then after signing in.
 */
import {$tokenStore, saveTokenPairFx, updateAuthTokens} from '@/entities/session';
import {deviceApi, environmentInterceptor} from '@/shared/api';
import {fakeCloud} from '@/shared/api/fake-cloud';
import {connectCloud} from './cloud';

test('a refusal ends the session of who is signed in, and no sign-up that is under way', async () => {
  connectCloud();
  environmentInterceptor({urlResolver: url => url});
  fakeCloud(() => ({status: 401}));

  // There is no access token yet, so the request fails for want of tokens, and the sign-up's token
  // must outlast that.
  updateAuthTokens({attemptToken: 'of the code'});
  await expect(deviceApi.getV1Devices()).rejects.toThrow('токены');
  expect($tokenStore.getState()).toEqual({attemptToken: 'of the code'});

  // Now somebody is signed in: the 401 reaches the caller, and the store ends up empty.
  await saveTokenPairFx({accessToken: 'a', refreshToken: 'r', logoutToken: 'l'});
  await expect(deviceApi.getV1Devices()).rejects.toThrow('401');
  expect($tokenStore.getState()).toEqual({});
});
