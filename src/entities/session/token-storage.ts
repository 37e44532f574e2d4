import type {CreateAuthCredentialsResponse} from '@/shared/api';
import {createQueue} from '@/shared/lib/queue';
import {secureStorage} from '@/shared/platform/secure-storage';
import {tabs} from '@/shared/platform/tabs';

const services = {ACCESS: 'TOKEN_ACCESS', REFRESH: 'TOKEN_REFRESH', LOGOUT: 'TOKEN_LOGOUT'};

// Signing out while tokens are being kept deletes them too, not half of them.
const inTurn = createQueue();

/** Rejects when one of the three could not be kept; those written before it stay. */
export const saveTokensToKeychain = (tokens: CreateAuthCredentialsResponse) =>
  inTurn(async () => {
    const wasSignedOut = !(await getTokenFromKeychain('ACCESS'));
    await secureStorage.set(services.ACCESS, 'accessToken', tokens.accessToken);
    await secureStorage.set(services.REFRESH, 'refreshToken', tokens.refreshToken);
    await secureStorage.set(services.LOGOUT, 'logoutToken', tokens.logoutToken);
    if (wasSignedOut) tabs.tellUserChanged();
  });

export const getTokenFromKeychain = (kind: keyof typeof services) => secureStorage.get(services[kind]);

/** All three, or none. */
export const getTokensFromKeychain = async (): Promise<CreateAuthCredentialsResponse | null> => {
  const accessToken = await getTokenFromKeychain('ACCESS');
  const refreshToken = await getTokenFromKeychain('REFRESH');
  const logoutToken = await getTokenFromKeychain('LOGOUT');
  return accessToken && refreshToken && logoutToken ? {accessToken, refreshToken, logoutToken} : null;
};

export const resetTokensFromKeychain = () =>
  inTurn(async () => {
    const wasSignedIn = await getTokenFromKeychain('ACCESS');
    await secureStorage.remove(services.ACCESS);
    await secureStorage.remove(services.LOGOUT);
    await secureStorage.remove(services.REFRESH);
    if (wasSignedIn) tabs.tellUserChanged();
  });
