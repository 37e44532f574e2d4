import {authApi} from '@/shared/api';
import {tabs} from '@/shared/platform/tabs';
import {getTokensFromKeychain} from './token-storage';
import {saveTokenPairFx} from './token-store';

/** Asks the cloud for a new triple and keeps it, unless the refused token has been replaced already. */
export const refreshTokens = (refusedToken?: string) =>
  tabs.inTurn('token renewal', async () => {
    const tokens = await getTokensFromKeychain();
    if (!tokens) throw new Error('Не удалось получить токены');
    if (tokens.accessToken !== refusedToken) return tokens;
    const {refreshToken} = tokens;
    const {status, data} = await authApi.postV1Refresh({createRefreshModelRequest: {refreshToken}});
    if (status !== 200) throw new Error('Не удалось обновить токены');
    return saveTokenPairFx(data).catch(() => {
      throw new Error('Не удалось сохранить токены');
    });
  });
