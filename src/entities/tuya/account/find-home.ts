import {isHttpClientErrorGuard, isTemporary, tuyaApi} from '@/shared/api';
import {say, untilTouched} from '@/shared/lib/snack';
import {thisSession} from '@/shared/lib/store';
import {syncTuyaAccount} from './sign-in';
import {$tuyaAuth} from './tuya-auth';

let running: Promise<boolean> | undefined;

/**
 * Signs in to the user's account on the Tuya platform, which the cloud makes when there is none, so that the user's home
 * there is known. It tells of a failure itself, and answers whether there was none; the next call tries again.
 */
export const findTuyaHome = () => {
  const session = thisSession();
  running ??= signIn()
    .then(() => true)
    .catch(() => {
      if (!session.isOver()) tellNotSignedIn();
      return false;
    })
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

/** None if the cloud says so. Without an answer there may be an account all the same, which a new one would replace. */
const readCredentials = async () => {
  try {
    return (await tuyaApi.getV1TuyaCredentials()).data;
  } catch (error) {
    const isRefused = isHttpClientErrorGuard(error) && error.response && !isTemporary(error);
    if (!isRefused) throw error;
    return {};
  }
};

const tellNotSignedIn = say('Что-то пошло не так. Попробуйте ещё раз.', untilTouched);
