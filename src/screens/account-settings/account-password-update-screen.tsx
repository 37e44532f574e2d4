/*
 * Connects the password page to its request and to navigation. The page hands over the passwords,
 * `send` takes them, and the success screen opens only from the callback given along with them.
 * Failures go through `apiErrorGuard`, whose `unknown` text points the user to password recovery.
 */
import {AccountPasswordUpdate} from '@/pages/account-password-update';
import {apiErrorGuard} from '@/shared/api';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {say} from '@/shared/lib/snack';
import {type SettingsRoutes, useMove} from '@/shared/routes';
import {useHeaderButton} from '@/shared/ui/stack';
import {useChangePassword} from './change-password';

export const AccountPasswordUpdateScreen = () => {
  useTrackScreenView({screenClass: 'settings', screen: 'appSettingsPassword'});
  const move = useMove<SettingsRoutes>();
  const {send, isLoading} = useChangePassword({
    onError: apiErrorGuard({
      unknown: say('Не удалось изменить пароль. Воспользуйтесь восстановлением пароля при входе.'),
    }),
  });
  return (
    <AccountPasswordUpdate
      isLoading={isLoading}
      onSubmit={passwords => send(passwords, () => move.leaveFor('accountPasswordUpdateSuccess'))}
      setSubmitButton={useHeaderButton()}
    />
  );
};
