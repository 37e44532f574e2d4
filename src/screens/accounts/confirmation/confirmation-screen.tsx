import {useFocusEffect} from '@react-navigation/native';
import {useUnit} from 'effector-react';
import {useCallback, useState} from 'react';
import {
  $otpStore,
  $tokenStore,
  resetPersonalData,
  updateAuthTokens,
  updateOtpState,
  updatePersonalData,
  usePostRecoveryConfirmation,
  usePostRegistrationConfirmation,
} from '@/entities/session';
import {OTP} from '@/pages/otp';
import {apiErrorGuard, type CreateRegistrationConfirmationResponse} from '@/shared/api';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {say} from '@/shared/lib/snack';
import {useMove} from '@/shared/routes';
import {useCaptchaRetry} from '../captcha';
import {keepSentCode, useCodeRequest} from '../code-request';
import type {AccountFlowType, AccountRoutes} from '../routes';
import {hiddenPhone, wrongCodeText} from './code-texts';
import {useSmsCode} from './use-sms-code';

/** One flow may lead here while the other's page is still in the stack: each begins with an empty field. */
export const ConfirmationScreen = ({type}: {type: AccountFlowType}) => (
  <OTPConnector key={type} type={type} />
);

const OTPConnector = ({type}: {type: AccountFlowType}) => {
  useTrackScreenView({screenClass: 'auth', screen: 'OTP'});
  const {phoneNumber, resendTimeout} = useUnit($otpStore);
  const {check, error, forgetError, isChecking} = useCodeCheck(type);
  const {resend, isAsking} = useNewCode(type);
  const askForNewCode = () => {
    forgetError(); // it spoke of the old one
    resend();
  };
  return (
    <OTP
      codeFromSMS={useSmsCode(isAsking)}
      error={error}
      isLoading={isChecking || isAsking}
      onEnterCode={check}
      onResend={askForNewCode}
      phone={hiddenPhone(phoneNumber)}
      resendTimeoutSec={resendTimeout ?? 0}
    />
  );
};

const CODE_USED = 'Этот код уже использован. Запросите новый код.';

type Confirmed = Partial<CreateRegistrationConfirmationResponse & {recoveryToken: string}>;

const useCodeCheck = (type: AccountFlowType) => {
  const move = useMove<AccountRoutes>();
  const registration = usePostRegistrationConfirmation();
  const recovery = usePostRecoveryConfirmation();
  const [error, setError] = useState<string>();

  const goOn = ({data}: {data: Confirmed}) => {
    const {externalProfile, registrationToken = null, recoveryToken = null} = data;
    resetPersonalData(); // of a number confirmed before
    if (externalProfile) updatePersonalData(externalProfile);
    updateAuthTokens({registrationToken, recoveryToken, attemptToken: null});
    move.to('accountPasswordCreate', {type});
  };
  const tellToAskAnew = () => setError('Не удалось обработать данные. Запросите новый код.');
  const onError = apiErrorGuard({
    400: say(
      type === 'CREATE'
        ? 'Ошибка регистрации. Попробуйте снова'
        : 'Ошибка восстановления пароля. Попробуйте снова',
    ),
    404: {UserNotFound: () => move.to('accountNotFound'), AttemptTokenNotFound: tellToAskAnew},
    422: {
      UserAlreadyRegistered: () => move.to('accountAlreadyExists'),
      InvalidAttemptToken: tellToAskAnew,
      OtpAttemptsLimitError: () => setError('Использованы все попытки. Запросите новый код.'),
      OtpMismatchError: ({response}) => setError(wrongCodeText(response?.data.payload?.otpAttemptsRemain)),
    },
  });

  // For whoever comes back here: a code serves once.
  useFocusEffect(
    useCallback(() => {
      if (!$tokenStore.getState().attemptToken) setError(CODE_USED);
    }, []),
  );

  const check = (otp: string) => {
    setError(undefined);
    const {attemptToken} = $tokenStore.getState();
    if (!attemptToken) return setError(CODE_USED);
    const {mutate} = type === 'RECOVER' ? recovery : registration;
    mutate({otp, attemptToken}, {onSuccess: goOn, onError});
  };
  return {
    check,
    error,
    forgetError: () => setError(undefined),
    isChecking: registration.isLoading || recovery.isLoading,
  };
};

const useNewCode = (type: AccountFlowType) => {
  const move = useMove<AccountRoutes>();
  const {askCode, isAsking} = useCodeRequest(type);

  const resend = (xCaptchaToken?: string) => {
    const {phoneNumber} = $otpStore.getState();
    if (!phoneNumber) return;
    updateOtpState({resendTimeout: null});
    askCode(
      {data: {phoneNumber, isPersonalDataConsentPermitted: true}, xCaptchaToken},
      {
        onSuccess: ({data}) => keepSentCode(data),
        onError: apiErrorGuard({...failures, 409: {CaptchaChallengeRequired: () => askCaptcha()}}),
      },
    );
  };
  const askCaptcha = useCaptchaRetry<void>(
    (_, token) => resend(token),
    () => move.to('captcha'),
  );
  return {resend: () => resend(), isAsking};
};

const sayNoCode = say('Невозможно перезапросить код. Попробуйте позже.');

const failures = {
  400: {CaptchaTokenInvalid: say('Данные от SmartCaptcha неактуальны. Попробуйте снова.')},
  422: {
    OtpAttemptsLimitError: sayNoCode,
    PersonalDataConsentError: sayNoCode,
    ResendOtpTimeoutError: sayNoCode,
  },
};
