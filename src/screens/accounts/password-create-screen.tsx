import {
  $tokenStore,
  updateAuthTokens,
  updatePasswordStore,
  usePostRecoveryCompletion,
} from '@/entities/session';
import {AccountPasswordCreate} from '@/pages/account-password-create';
import {apiErrorGuard} from '@/shared/api';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {noop} from '@/shared/lib/handlers';
import {say} from '@/shared/lib/snack';
import {useMove} from '@/shared/routes';
import type {AccountFlowType, AccountRoutes} from './routes';

const sayFailed = say('Ошибка восстановления пароля. Попробуйте снова.');
const onError = apiErrorGuard({400: sayFailed, 404: sayFailed, 422: sayFailed});

/** Signing up sends the password with the personal data, one page later. */
export const AccountPasswordCreateScreen = ({type}: {type: AccountFlowType}) => {
  const isNew = type === 'CREATE';
  useTrackScreenView({
    screenClass: 'auth',
    screen: isNew ? 'registrationPassword' : 'accountPasswordRecover',
  });
  const move = useMove<AccountRoutes>();
  const {mutateAsync} = usePostRecoveryCompletion({onError});

  const keep = (password: string) => {
    updatePasswordStore({password});
    move.to('accountPersonalCreate');
  };
  const send = async (password: string) => {
    const {recoveryToken} = $tokenStore.getState();
    if (!recoveryToken) return;
    await mutateAsync({password, recoveryToken}).then(() => {
      updateAuthTokens({recoveryToken: null});
      move.leaveFor('recoverySuccess');
    }, noop);
  };
  return <AccountPasswordCreate onSetPassword={isNew ? keep : send} />;
};
