import {secureStorage} from '@/shared/platform/secure-storage';

export type CreateAuthCredentialsResponse = {accessToken: string; refreshToken: string; logoutToken: string};

export const SERVICE_ACCESS = 'TOKEN_ACCESS';
export const SERVICE_REFRESH = 'TOKEN_REFRESH';
export const SERVICE_LOGOUT = 'TOKEN_LOGOUT';

const services = {ACCESS: SERVICE_ACCESS, REFRESH: SERVICE_REFRESH, LOGOUT: SERVICE_LOGOUT};

/** Rejects when one of the three could not be kept; those written before it stay. */
export const saveTokensToKeychain = (tokens: CreateAuthCredentialsResponse) =>
  inTurn(async () => {
    await secureStorage.set(SERVICE_ACCESS, 'accessToken', tokens.accessToken);
    await secureStorage.set(SERVICE_REFRESH, 'refreshToken', tokens.refreshToken);
    await secureStorage.set(SERVICE_LOGOUT, 'logoutToken', tokens.logoutToken);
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
    await secureStorage.remove(SERVICE_ACCESS);
    await secureStorage.remove(SERVICE_LOGOUT);
    await secureStorage.remove(SERVICE_REFRESH);
  });

let lastChange: Promise<void> = Promise.resolve();

// Signing out while tokens are being kept deletes them too, not half of them.
function inTurn(change: () => Promise<void>) {
  lastChange = lastChange.then(change, change);
  return lastChange;
}
