/*
 * Shows how an account flow ended: the account already exists, was not found, or has its new
 * password. Each screen reports its view and turns the page's buttons into moves. Choosing another
 * number clears the stored phone first.
 */
import {authPhoneComplete} from '@/entities/session';
import {AccountAlreadyExists} from '@/pages/account-already-exists';
import {AccountNotFound} from '@/pages/account-not-found';
import {AccountPasswordUpdateSuccess} from '@/pages/account-password-update-success';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useAndroidBackButtonHandle} from '@/shared/lib/navigation';
import {useMove} from '@/shared/routes';
import type {AccountRoutes} from './routes';

/** Its two buttons are the only ways out. */
export const AccountAlreadyExistsScreen = () => {
  useTrackScreenView({screenClass: 'auth', screen: 'accountExisted'});
  useAndroidBackButtonHandle(stay);
  const move = useMove<AccountRoutes>();
  const startAnew = () => {
    // Cleared before leaving, since the phone page takes its initial number from this store and
    // would otherwise offer the old one again.
    authPhoneComplete.reset();
    move.leaveFor('signUp');
  };
  return <AccountAlreadyExists onRetryLogin={move.toTop} onUseAnotherNumber={startAnew} />;
};

/**
 * React Native takes true from a back handler as "handled".
 */
const stay = () => true;

export const AccountNotFoundScreen = () => {
  useTrackScreenView({screenClass: 'auth', screen: 'accNotFound'});
  const move = useMove<AccountRoutes>();
  const switchPhone = () => {
    authPhoneComplete.reset();
    move.to('recovery');
  };
  // Registering does not clear the number, so sign-up can open with it filled in.
  return <AccountNotFound onRegisterPress={() => move.leaveFor('signUp')} onSwitchPhonePress={switchPhone} />;
};

export const RecoverySuccessScreen = () => {
  useTrackScreenView({screenClass: 'auth', screen: 'accountPasswordChanged'});
  return <AccountPasswordUpdateSuccess onAuthPress={useMove().toTop} />;
};
