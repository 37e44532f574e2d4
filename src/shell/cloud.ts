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
import {Snack} from '@/shared/lib/snack';

const tryLater = () => Snack.error({message: 'Произошла ошибка, повторите позже.'});

/** Joins the cloud client to the app, before the first request. */
export const connectCloud = () => {
  initDefaultErrorHandlers({
    408: tryLater,
    500: tryLater,
    520: tryLater,
    httpClient: ({response}) => response && response.status > 500 && tryLater(),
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
