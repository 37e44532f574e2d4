/*
 * Takes the code sent to a phone and leads on to the password page. `useCodeCheck` sends a code
 * with the attempt token from the session store and turns refusals into error texts or other
 * screens; `useNewCode` asks for another code, and its answer stores a new attempt token.
 * `OTPConnector` joins the two and holds back a code entered while a new one is being requested. A
 * confirmed code clears the attempt token, so checking again takes a new code first.
 */
import {useFocusEffect} from '@react-navigation/native';
import {useUnit} from 'effector-react';
import {useCallback, useEffect, useEffectEvent, useRef, useState} from 'react';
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
import {useWhenOnTop} from '@/shared/lib/navigation';
import {say} from '@/shared/lib/snack';
import {useMove} from '@/shared/routes';
import {useCodeRequest} from '../code-request';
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
  const {resend, isAsking} = useNewCode(type, forgetError);
  // The message may overtake the answer that makes its code count.
  const early = useRef<string>(undefined);
  const checkEarly = useEffectEvent(() => {
    if (early.current) check(early.current);
    early.current = undefined;
  });
  // Once the request for a code has ended, well or not, the held code is checked with the attempt
  // token the store has by then. On the first render `early` is empty and nothing is sent.
  useEffect(() => {
    if (!isAsking) checkEarly();
  }, [isAsking]);

  const askForNewCode = () => {
    forgetError(); // it spoke of the old one
    resend();
  };
  return (
    <OTP
      codeFromSMS={useSmsCode(isAsking)}
      error={error}
      isLoading={isChecking || isAsking}
      onEnterCode={code => {
        // The store may still hold the attempt token of the previous code here, so the new code
        // waits in `early`.
        if (isAsking) early.current = code;
        else check(code);
      }}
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
  const whenOnTop = useWhenOnTop();
  const [error, setError] = useState<string>();

  const goOn = ({data}: {data: Confirmed}) => {
    // Either token may be missing from the answer. It then becomes null, which clears a token left
    // in the store by an earlier run of the other flow.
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
    404: {
      UserNotFound: () => whenOnTop(() => move.to('accountNotFound')),
      AttemptTokenNotFound: tellToAskAnew,
    },
    422: {
      UserAlreadyRegistered: () => whenOnTop(() => move.to('accountAlreadyExists')),
      InvalidAttemptToken: tellToAskAnew,
      OtpAttemptsLimitError: () => setError('Использованы все попытки. Запросите новый код.'),
      // The count comes with the refusal: 3 gives "Осталось 3 попытки", and without a payload the
      // text names no count.
      OtpMismatchError: ({response}) => setError(wrongCodeText(response?.data.payload?.otpAttemptsRemain)),
    },
  });

  // Choosing a hook by `type` works only because `type` is the key of `OTPConnector`: another flow
  // mounts a new one, so the choice cannot change between renders.
  const useConfirmation = type === 'RECOVER' ? usePostRecoveryConfirmation : usePostRegistrationConfirmation;
  const {send, isLoading} = useConfirmation({onError});

  // For whoever comes back here: a code serves once.
  useFocusEffect(
    useCallback(() => {
      // `getState` reads the token at the moment of focus, so the callback needs no dependencies.
      // After `goOn` the token is null, and a user who comes back sees at once that the code is
      // spent.
      if (!$tokenStore.getState().attemptToken) setError(CODE_USED);
    }, []),
  );

  const check = (otp: string) => {
    setError(undefined);
    // Read at the time of the call and not from a render: a code held back during a request has to
    // go with the token which that request has stored.
    const {attemptToken} = $tokenStore.getState();
    if (!attemptToken) return setError(CODE_USED);
    send({otp, attemptToken}, goOn);
  };
  return {check, error, forgetError: () => setError(undefined), isChecking: isLoading};
};

const useNewCode = (type: AccountFlowType, onSent: () => void) => {
  const {askCode, isAsking} = useCodeRequest({type, failures, onSent});
  const resend = () => {
    const {phoneNumber} = $otpStore.getState();
    if (!phoneNumber) return;
    // Drops the timeout of the old code. The page gets 0 seconds until `keepSentCode` stores the
    // timeout that comes with the new one.
    updateOtpState({resendTimeout: null});
    askCode({phoneNumber, isPersonalDataConsentPermitted: true});
  };
  return {resend, isAsking};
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
