import {useEffect} from 'react';
import {keepTrying} from '@/shared/lib/keep-trying';
import {useGetTuyaCredentials} from './requests';
import {syncTuyaAccount, type Way} from './sign-in';
import {useTuyaAuth} from './tuya-auth';

/** Keeps the SDK signed in to the account that the cloud has for the user. What fails is tried again. */
export const useSyncTuyaAccountWithUid = (isOn: boolean) => useSync(isOn, 'uid');

/** The same by e-mail, for callers of their own. */
export const useSyncTuyaAccount = (isOn: boolean) => useSync(isOn, 'email');

const useSync = (isOn: boolean, way: Way) => {
  const {data} = useGetTuyaCredentials();
  const {homeId, isTuyaAuthenticated} = useTuyaAuth();
  const {email, password} = data?.data ?? {};

  // biome-ignore lint/correctness/useExhaustiveDependencies: a home that another sign-in has lost is looked for again
  useEffect(() => {
    if (isOn && email && password) return keepTrying(() => syncTuyaAccount({email, password}, way));
  }, [isOn, email, password, homeId, way]);

  return {isTuyaAuthenticated};
};
