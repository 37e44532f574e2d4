/*
 * Shows the two success pages of the account settings, one for a changed profile and one for a
 * changed password. Each reports its own screen view, and the button of either calls `toTop`.
 */
import {AccountPasswordUpdateSuccess} from '@/pages/account-password-update-success';
import {AccountUpdateSuccess} from '@/pages/account-update-success';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useMove} from '@/shared/routes';

export const AccountUpdateSuccessScreen = () => {
  useTrackScreenView({screenClass: 'settings', screen: 'profileUpdated'});
  return <AccountUpdateSuccess onActionButtonPress={useMove().toTop} />;
};

export const AccountPasswordUpdateSuccessScreen = () => {
  useTrackScreenView({screenClass: 'settings', screen: 'appSettingsPasswordChanged'});
  return <AccountPasswordUpdateSuccess onAuthPress={useMove().toTop} />;
};
