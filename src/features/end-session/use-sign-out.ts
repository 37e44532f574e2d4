import {getTokenFromKeychain, resetAuthTokens, usePostLogout} from '@/entities/session';
import {apiErrorGuard} from '@/shared/api';
import {clearSessionData} from './clear-session-data';

/** Ends the session in the cloud, whose answer nobody waits for, and on this phone. */
export const useSignOut = () => {
  const {send: logout} = usePostLogout({onError: apiErrorGuard(), meta: {isPressed: false}});
  return async () => {
    const logoutToken = await getTokenFromKeychain('LOGOUT');
    const accessToken = await getTokenFromKeychain('ACCESS');
    if (logoutToken) logout({logoutToken, accessToken});
    resetAuthTokens();
    clearSessionData();
  };
};
