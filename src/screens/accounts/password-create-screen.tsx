import {useNavigation} from '@react-navigation/native';
import {
  $tokenStore,
  updateAuthTokens,
  updatePasswordStore,
  usePostRecoveryCompletion,
} from '@/entities/session';
import {AccountPasswordCreate} from '@/pages/account-password-create';
import {apiErrorGuard} from '@/shared/api';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {Snack, say} from '@/shared/lib/snack';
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
  const page = useNavigation();
  const {send, isLoading} = usePostRecoveryCompletion({
    // The page that says so opens only from here.
    onSuccess: () => page.isFocused() || Snack.info({message: 'Пароль изменен'}),
    onError,
  });

  const keep = (password: string) => {
    updatePasswordStore({password});
    move.to('accountPersonalCreate');
  };
  const replace = (password: string) => {
    const {recoveryToken} = $tokenStore.getState();
    if (!recoveryToken) return sayFailed();
    send({password, recoveryToken}, () => {
      updateAuthTokens({recoveryToken: null});
      move.leaveFor('recoverySuccess');
    });
  };
  return <AccountPasswordCreate isLoading={isLoading} onSetPassword={isNew ? keep : replace} />;
};
