/*
 * Takes the new password in both flows. For `CREATE` it is only put in the store, and the next
 * page sends it; for recovery it goes to the cloud at once, together with the recovery token that
 * the confirmed code has brought.
 */
import {
  $tokenStore,
  updateAuthTokens,
  updatePasswordStore,
  usePostRecoveryCompletion,
} from '@/entities/session';
import {AccountPasswordCreate} from '@/pages/account-password-create';
import {apiErrorGuard} from '@/shared/api';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useWhenOnTop} from '@/shared/lib/navigation';
import {Snack, say} from '@/shared/lib/snack';
import {useMove} from '@/shared/routes';
import type {AccountFlowType, AccountRoutes} from './routes';
import {useSignInInstead} from './use-sign-in-instead';

const sayFailed = say('Ошибка восстановления пароля. Попробуйте снова.');
const tellChanged = () => Snack.info({message: 'Пароль изменен'});

/** Signing up sends the password with the personal data, one page later. */
export const AccountPasswordCreateScreen = ({type}: {type: AccountFlowType}) => {
  const isNew = type === 'CREATE';
  useTrackScreenView({
    screenClass: 'auth',
    screen: isNew ? 'registrationPassword' : 'accountPasswordRecover',
  });
  const move = useMove<AccountRoutes>();
  const whenOnTop = useWhenOnTop();
  const signInInstead = useSignInInstead();
  const {send, isLoading} = usePostRecoveryCompletion({
    // The second function covers an answer that comes when this page is no longer on top: a snack
    // then tells of the change, and nothing moves.
    onSuccess: () => whenOnTop(goOn, tellChanged),
    onError: apiErrorGuard({
      400: sayFailed,
      404: sayFailed,
      409: {CaptchaChallengeRequired: signInInstead},
      422: sayFailed,
    }),
  });
  // Clearing the token before the move means that another submit from this page stops in `replace`
  // and sends nothing.
  const goOn = () => {
    updateAuthTokens({recoveryToken: null});
    move.leaveFor('recoverySuccess');
  };

  const keep = (password: string) => {
    updatePasswordStore({password});
    move.to('accountPersonalCreate');
  };
  const replace = (password: string) => {
    const {recoveryToken} = $tokenStore.getState();
    // The request names no phone or user, only this token, so without it there is no telling whose
    // password to replace.
    if (!recoveryToken) return sayFailed();
    send({password, recoveryToken});
  };
  return <AccountPasswordCreate isLoading={isLoading} onSetPassword={isNew ? keep : replace} />;
};
