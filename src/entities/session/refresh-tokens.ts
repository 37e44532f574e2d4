import {authApi} from '@/shared/api';
import {getTokensFromKeychain} from './token-storage';
import {saveTokenPairFx} from './token-store';

/** Asks the cloud for a new triple and keeps it. */
export const refreshTokens = async () => {
  const tokens = await getTokensFromKeychain();
  if (!tokens) throw new Error('Не удалось получить токены');
  const {refreshToken} = tokens;
  const {status, data} = await authApi.postV1Refresh({createRefreshModelRequest: {refreshToken}});
  if (status !== 200) throw new Error('Не удалось обновить токены');
  const {accessToken} = await saveTokenPairFx(data).catch(() => {
    throw new Error('Не удалось сохранить токены');
  });
  return {accessToken};
};
