import {useEffect} from 'react';
import {$sessionNumber} from '@/shared/lib/store';
import {TuyaSDK} from '@/shared/platform/tuya';
import {fetchTuyaDevice} from '../device-state';
import {type TuyaAuth, updateTuyaAuth, useTuyaAuth} from './tuya-auth';
import {useGetTuyaCredentials} from './use-get-tuya-credentials';

export const TUYA_DEFAULT_COUNTRY_CODE = '7';

/** Signs the SDK in to the account that the cloud keeps for the user, unless it is signed in already. */
export const useSyncTuyaAccountWithUid = (isOn: boolean) => {
  const {data} = useGetTuyaCredentials();
  const {homeId, isTuyaAuthenticated} = useTuyaAuth();
  const {email, password} = data?.data ?? {};

  useEffect(() => {
    if (isOn && email && password) syncTuyaAccount({email, password, homeId});
  }, [isOn, email, password, homeId]);

  return {isTuyaAuthenticated};
};

type Account = {email: string; password: string; homeId: number | null};

export const syncTuyaAccount = async ({email, password, homeId}: Account) => {
  const session = $sessionNumber.getState();
  const keep = (auth: TuyaAuth) => {
    if (session === $sessionNumber.getState()) updateTuyaAuth(auth);
  };
  try {
    const {user, homeManager} = TuyaSDK;
    const current = await user.getCurrentUserWithUid();
    if (current?.username === email && homeId !== null) return;
    if (current) await user.logout();
    await user.loginWithUid({uid: email, password, countryCode: TUYA_DEFAULT_COUNTRY_CODE});
    const own = (await homeManager.queryHomeList()).find(({admin}) => admin === true);
    if (own) keep({homeId: own.homeId, isTuyaAuthenticated: true});
    await fetchTuyaDevice();
  } catch {
    keep({homeId: null, isTuyaAuthenticated: false}); // tried again when the home screen next opens
  }
};
