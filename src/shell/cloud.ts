import {$environmentStore} from '@/entities/environment';
import {getTokensFromKeychain, refreshTokens} from '@/entities/session';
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

/** Joins the cloud client to the app, before the first request. */
export const connectCloud = () => {
  initDefaultErrorHandlers({
    408: tellToTryLater,
    500: tellToTryLater,
    520: tellToTryLater,
    httpClient: ({response}) => response && response.status > 500 && tellToTryLater(),
  });
  environmentInterceptor({
    urlResolver: url => url.replace(BASE_PATH, cloudAddress($environmentStore.getState().environment)),
  });
  headersInterceptor();
  tokenInterceptor({
    getAccessToken: async () => ({accessToken: (await getTokensFromKeychain())?.accessToken}),
    refreshTokens,
    logout: clearSessionData,
  });
};
