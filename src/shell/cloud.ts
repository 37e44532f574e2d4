import {$environmentStore} from '@/entities/environment';
import {$authStore, getTokensFromKeychain, refreshTokens} from '@/entities/session';
import {clearSessionData} from '@/features/end-session';
import {
  BASE_PATH,
  environmentInterceptor,
  headersInterceptor,
  initDefaultErrorHandlers,
  tokenInterceptor,
} from '@/shared/api';
import {cloudAddress} from '@/shared/config';
import {tellToTryLater} from '@/shared/lib/snack';

/** What the cloud answers, or a gateway before it, while it is in trouble. */
const TROUBLE = [408, 500, 502, 503, 504, 520];

/** Joins the cloud client to the app, before the first request. */
export const connectCloud = () => {
  initDefaultErrorHandlers(Object.fromEntries(TROUBLE.map(status => [status, tellToTryLater])));
  environmentInterceptor({
    urlResolver: url => url.replace(BASE_PATH, cloudAddress($environmentStore.getState().environment)),
  });
  headersInterceptor();
  tokenInterceptor({
    getAccessToken: async () => ({accessToken: (await getTokensFromKeychain())?.accessToken}),
    refreshTokens,
    // Somebody may be signing up, whose code still serves.
    logout: () => $authStore.getState().isLoggedIn && clearSessionData(),
  });
};
