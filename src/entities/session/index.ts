export {
  $otpStore,
  $passwordStore,
  $personalDataStore,
  decrementAttempts,
  resetOtpState,
  resetPasswordStore,
  resetPersonalData,
  setCodeDurationFx,
  updateOtpState,
  updatePasswordStore,
  updatePersonalData,
} from './account-flow';
export {$authStore, resetAuthorization, restoreSession, useIsLoggedIn} from './auth-store';
export {refreshTokens} from './refresh-tokens';
export {
  usePostLogin,
  usePostLogout,
  usePostRecovery,
  usePostRecoveryCompletion,
  usePostRecoveryConfirmation,
  usePostRegistration,
  usePostRegistrationCompletion,
  usePostRegistrationConfirmation,
} from './requests';
export {
  getTokenFromKeychain,
  getTokensFromKeychain,
  resetTokensFromKeychain,
} from './token-storage';
export {
  $tokenStore,
  type AuthTokens,
  resetAuthTokens,
  saveTokenPairFx,
  updateAuthTokens,
} from './token-store';
export {authPhoneComplete} from './typed-phone';
export {$wiFiStore, resetWiFiStore, updateWiFiStore} from './wifi-store';
