export {findTuyaHome} from './find-home';
export {
  TUYA_QUERY_KEYS,
  useGetTuyaCredentials,
  usePostTuyaVerifyEmail,
  usePostTuyaVerifyEmailConfirm,
} from './requests';
export {$tuyaAuth, setTuyaAuthenticated, setTuyaHomeId, useTuyaAuth} from './tuya-auth';
export {
  $tuyaEmailRegistration,
  updateTuyaRegistraion,
  useTuyaEmailRegistration,
} from './tuya-email-registration';
export {useSyncTuyaAccount, useSyncTuyaAccountWithUid} from './use-sync-tuya-account';
