/*
 * Signs a user in with a phone number and a password. `login` sends the request, and success saves
 * the token pair; this screen itself moves nowhere afterwards. Wrong credentials become a text on
 * the page, while a demand for a captcha hands the request to `useCaptchaRetry`, which sends it
 * again with the token.
 */
import {useState} from 'react';
import {authPhoneComplete, saveTokenPairFx, usePostLogin} from '@/entities/session';
import {Login, type LoginRecord} from '@/pages/login';
import {apiErrorGuard, type CreateLoginHashPasswordRequest} from '@/shared/api';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {say, untilTouched} from '@/shared/lib/snack';
import {privacyPolicy, useMove} from '@/shared/routes';
import {sayStaleCaptcha, useCaptchaRetry} from './captcha';
import type {AccountRoutes} from './routes';
import {takeTypedPhone} from './typed-phone';

export const LoginScreen = () => {
  useTrackScreenView({screenClass: 'auth', screen: 'login'});
  const move = useMove<AccountRoutes>();
  const {isoCode, phone} = authPhoneComplete.useAuthPhoneComplete();
  const [error, setError] = useState<string>();
  const {send, isLoading} = usePostLogin({
    // Saving the tokens can fail although the cloud has accepted the login, so it needs a message
    // of its own.
    onSuccess: ({data}) => saveTokenPairFx(data).catch(sayNotKept),
    // `data` is what the refused request carried, so the retry repeats exactly that, even if the
    // fields have changed meanwhile.
    onError: (refusal, {data}) =>
      apiErrorGuard({
        400: {CaptchaTokenInvalid: sayStaleCaptcha},
        409: {CaptchaChallengeRequired: () => askCaptcha(data)},
        422: {LoginOrPasswordIncorrect: () => setError('Номер или пароль введены неверно')},
      })(refusal),
  });
  // The retry uses the same `send`, so its refusals take the same path: a stale token is reported,
  // and another demand opens the captcha again.
  const askCaptcha = useCaptchaRetry<CreateLoginHashPasswordRequest>(
    (data, xCaptchaToken) => send({data, xCaptchaToken}),
    () => move.to('captcha'),
  );

  const login = (record: LoginRecord) => {
    setError(undefined);
    const {password, isPersonalDataConsentPermitted} = record;
    send({data: {password, isPersonalDataConsentPermitted, phoneNumber: takeTypedPhone(record)}});
  };

  return (
    <Login
      error={error}
      initialCountry={isoCode}
      initialPhone={phone}
      isLoading={isLoading}
      onAgreementPress={() => move.to('webView', privacyPolicy('auth'))}
      onLogin={login}
      onRecoverPassword={() => move.to('recovery')}
      onRegister={() => move.to('signUp')}
    />
  );
};

const sayNotKept = say('Не удалось авторизоваться. Попробуйте ещё раз.', untilTouched);
