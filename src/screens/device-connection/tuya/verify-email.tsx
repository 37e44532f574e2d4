import {useUnit} from 'effector-react';
import {useGetProfile} from '@/entities/profile';
import {$tokenStore} from '@/entities/session';
import {
  updateTuyaRegistraion,
  usePostTuyaVerifyEmail,
  usePostTuyaVerifyEmailConfirm,
  useTuyaEmailRegistration,
} from '@/entities/tuya';
import {TuyaVerifyEmail} from '@/pages/tuya-verify-email';
import {TuyaVerifyEmailConfirm} from '@/pages/tuya-verify-email-confirm';
import {apiErrorGuard} from '@/shared/api';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useWhenOnTop} from '@/shared/lib/navigation';
import {say, tellToTryLater, untilTouched} from '@/shared/lib/snack';

/** Has a code sent, with which an account on the Tuya platform is made under the user's address. */
export const TuyaVerifyEmailConnector = ({onSuccess}: {onSuccess: () => void}) => {
  useTrackScreenView({screenClass: 'tuyaVerifyEmail', screen: 'verifyEmail'});
  const isSignedIn = Boolean(useUnit($tokenStore).accessToken);
  const {data: profile} = useGetProfile({enabled: isSignedIn});
  const {send, isLoading} = usePostTuyaVerifyEmail({
    onError: apiErrorGuard({...temporary, httpClient: tellFailure, unknown: tellFailure}),
  });
  return (
    <TuyaVerifyEmail
      defaultEmail={profile?.data.email ?? ''}
      isLoading={isLoading}
      onSubmit={({email}) =>
        send({email}, ({data}) => {
          updateTuyaRegistraion({email, attemptToken: data.attemptToken});
          onSuccess();
        })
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
  const whenOnTop = useWhenOnTop();
  const giveUp = (tell: () => void) => () => {
    tell();
    whenOnTop(onGoBack);
  };
  const {send, isLoading} = usePostTuyaVerifyEmailConfirm({
    onError: apiErrorGuard({
      400: tellFailure,
      403: tellFailure,
      404: tellFailure,
      422: {InvalidAttemptToken: giveUp(tellNoAttempts), otherwise: tellWrongCode},
      httpClient: tellToTryLater,
      unknown: giveUp(tellFailure), // the code has served, but the account opened to nobody
    }),
  });
  return (
    <TuyaVerifyEmailConfirm
      email={email}
      isLoading={isLoading}
      onSubmit={({code}) => send({email, attemptToken, otp: code}, isSignedIn => isSignedIn && onSuccess())}
    />
  );
};

const tellFailure = say('Что-то пошло не так. Попробуйте ещё раз.', untilTouched);
const tellWrongCode = say('Неправильный код. Попробуйте ещё раз.', untilTouched);
const tellNoAttempts = say('Закончилось количество попыток. Попробуйте ещё раз.', untilTouched);

/** Says the same, also where every other request has words of its own. */
const temporary = {408: tellFailure, 500: tellFailure, 520: tellFailure};
