import {useUnit} from 'effector-react';
import {useState} from 'react';
import {useGetProfile} from '@/entities/profile';
import {$tokenStore} from '@/entities/session';
import {
  signInByEmail,
  updateTuyaRegistraion,
  usePostTuyaVerifyEmail,
  usePostTuyaVerifyEmailConfirm,
  useTuyaEmailRegistration,
} from '@/entities/tuya';
import {TuyaVerifyEmail} from '@/pages/tuya-verify-email';
import {TuyaVerifyEmailConfirm} from '@/pages/tuya-verify-email-confirm';
import {apiErrorGuard} from '@/shared/api';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {say, untilTouched} from '@/shared/lib/snack';

/** Has a code sent, with which an account on the Tuya platform is made under the user's address. */
export const TuyaVerifyEmailConnector = ({onSuccess}: {onSuccess: () => void}) => {
  useTrackScreenView({screenClass: 'tuyaVerifyEmail', screen: 'verifyEmail'});
  const isSignedIn = Boolean(useUnit($tokenStore).accessToken);
  const {data: profile} = useGetProfile({enabled: isSignedIn});
  const {mutate, isLoading} = usePostTuyaVerifyEmail();
  return (
    <TuyaVerifyEmail
      defaultEmail={profile?.data.email ?? ''}
      isLoading={isLoading}
      onSubmit={({email}) =>
        mutate(
          {email},
          {
            onSuccess: ({data}) => {
              updateTuyaRegistraion({email, attemptToken: data.attemptToken});
              onSuccess();
            },
            onError: apiErrorGuard({...temporary, httpClient: tellFailure, unknown: tellFailure}),
          },
        )
      }
    />
  );
};

type ConfirmProps = {
  onSuccess: () => void;
  /** To a place from where another code can be had. */
  onGoBack: () => void;
};

/** Takes the code, and signs in to the account that was made. */
export const TuyaVerifyEmailConfirmConnector = ({onSuccess, onGoBack}: ConfirmProps) => {
  useTrackScreenView({screenClass: 'tuyaVerifyEmail', screen: 'verifyEmailConfirm'});
  const {email = '', attemptToken = ''} = useTuyaEmailRegistration();
  const confirmation = usePostTuyaVerifyEmailConfirm();
  const [isSigningIn, setIsSigningIn] = useState(false);

  const signIn = async (password: string) => {
    if (!email || !password) return tellFailure();
    setIsSigningIn(true);
    try {
      if (await signInByEmail({email, password})) onSuccess();
    } catch {
      tellFailure();
      onGoBack();
    } finally {
      setIsSigningIn(false);
    }
  };

  const giveUp = () => {
    tellNoAttempts();
    onGoBack();
  };

  return (
    <TuyaVerifyEmailConfirm
      email={email}
      isLoading={confirmation.isLoading || isSigningIn}
      onSubmit={({code}) =>
        confirmation.mutate(
          {attemptToken, otp: code},
          {
            onSuccess: ({data}) => signIn(data.password),
            onError: apiErrorGuard({
              400: tellFailure,
              403: tellFailure,
              404: tellFailure,
              422: {InvalidAttemptToken: giveUp, otherwise: tellWrongCode},
            }),
          },
        )
      }
    />
  );
};

const tellFailure = say('Что-то пошло не так. Попробуйте ещё раз.', untilTouched);
const tellWrongCode = say('Неправильный код. Попробуйте ещё раз.', untilTouched);
const tellNoAttempts = say('Закончилось количество попыток. Попробуйте ещё раз.', untilTouched);

/** Says the same, also where every other request has words of its own. */
const temporary = {408: tellFailure, 500: tellFailure, 520: tellFailure};
