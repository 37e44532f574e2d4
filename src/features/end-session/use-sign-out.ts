import {getTokensFromKeychain, resetAuthTokens, usePostLogout} from '@/entities/session';
import {apiErrorGuard} from '@/shared/api';
import {clearSessionData} from './clear-session-data';

/** Ends the session in the cloud, whose answer nobody waits for, and on this phone. */
export const useSignOut = () => {
  const {send: logout} = usePostLogout({onError: apiErrorGuard(), meta: {isPressed: false}});
  return async () => {
    const tokens = await getTokensFromKeychain();
    resetAuthTokens();
    clearSessionData();
    if (tokens) logout(tokens); // last, since what was asked before hears of no answer
  };
};
