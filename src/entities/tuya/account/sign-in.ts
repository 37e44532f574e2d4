import {createQueue} from '@/shared/lib/queue';
import {thisSession} from '@/shared/lib/store';
import {TuyaSDK} from '../sdk';
import {$tuyaAuth, setTuyaAuthenticated, setTuyaHomeId} from './tuya-auth';

export const TUYA_DEFAULT_COUNTRY_CODE = '7';

type TuyaAccount = {email: string; password: string};

const countryCode = TUYA_DEFAULT_COUNTRY_CODE;

/** The two ways in: what the cloud calls the e-mail is the uid of the first. */
const ways = {
  uid: {
    current: () => TuyaSDK.user.getCurrentUserWithUid(),
    login: ({email, password}: TuyaAccount) => TuyaSDK.user.loginWithUid({uid: email, password, countryCode}),
    name: 'username',
  },
  email: {
    current: () => TuyaSDK.user.getCurrentUser(),
    login: (account: TuyaAccount) => TuyaSDK.user.loginWithEmail({...account, countryCode}),
    name: 'email',
  },
} as const;

export type Way = keyof typeof ways;

// Two at once would sign each other out.
const inTurn = createQueue();

/**
 * Signs the SDK in, and takes the user's own home, if there is one: unless the right user has signed in and the home is
 * known. Whoever ends the session meanwhile finds nothing of it kept. Fails when the SDK does.
 */
export const syncTuyaAccount = (account: TuyaAccount, way: Way = 'uid') => {
  const session = thisSession();
  const {current, name} = ways[way];
  return inTurn(async () => {
    const user = await current();
    const isRight = user?.[name] === account.email && $tuyaAuth.getState().homeId !== null;
    if (!isRight && !session.isOver()) await signInAnew(account, way);
  });
};

const signInAnew = async (account: TuyaAccount, way: Way) => {
  const session = thisSession();
  const keep = <T>(set: (value: T) => void, value: T) => {
    if (!session.isOver()) set(value);
  };
  const {current, login} = ways[way];
  try {
    if (await current()) {
      keep(setTuyaAuthenticated, false); // whoever listens to a device does so anew after the sign-in
      await TuyaSDK.user.logout();
    }
    if (!(await logIn(() => login(account), session)) || !(await current())) return;
    keep(setTuyaAuthenticated, true);
    const own = (await TuyaSDK.homeManager.queryHomeList()).find(({admin}) => admin === true);
    if (own) keep(setTuyaHomeId, own.homeId);
  } catch (error) {
    keep(setTuyaAuthenticated, false);
    keep(setTuyaHomeId, null);
    throw error;
  }
};

/** For an account whose address has just been verified. Its home is found by the next `syncTuyaAccount`. */
export const signInByEmail = async (account: TuyaAccount) => {
  const isSignedIn = await logIn(() => ways.email.login(account));
  if (isSignedIn) setTuyaAuthenticated(true);
  return isSignedIn;
};

/** Whether the SDK has signed in for the session. One that ends meanwhile leaves nobody signed in there. */
const logIn = async (login: () => Promise<unknown>, session = thisSession()) => {
  if (session.isOver()) return false;
  await login();
  if (!session.isOver()) return true;
  await TuyaSDK.user.logout();
  return false;
};
