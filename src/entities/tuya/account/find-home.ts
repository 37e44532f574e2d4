import {isTemporary, tuyaApi} from '@/shared/api';
import {say, untilTouched} from '@/shared/lib/snack';
import {syncTuyaAccount} from './sign-in';
import {$tuyaAuth} from './tuya-auth';

let running: Promise<void> | undefined;

/**
 * Signs in to the user's account on the Tuya platform, which the cloud makes when there is none, so that the user's home
 * there is known. It tells of a failure itself; the next call tries again.
 */
export const findTuyaHome = () => {
  running ??= signIn()
    .catch(tellNotSignedIn)
    .finally(() => {
      running = undefined;
    });
  return running;
};

const signIn = async () => {
  const {isTuyaAuthenticated, homeId} = $tuyaAuth.getState();
  if (isTuyaAuthenticated && homeId !== null) return;
  const {email = '', password = ''} = await readCredentials();
  if (email || password) return syncTuyaAccount({email, password});
  const {login, password: own} = (await tuyaApi.postV1TuyaRegistration()).data;
  if (login || own) await syncTuyaAccount({email: login, password: own});
};

/** A cloud in trouble may have an account all the same, which a new one would replace. */
const readCredentials = async () => {
  try {
    return (await tuyaApi.getV1TuyaCredentials()).data;
  } catch (error) {
    if (isTemporary(error)) throw error;
    return {};
  }
};

const tellNotSignedIn = say('Что-то пошло не так. Попробуйте ещё раз.', untilTouched);
