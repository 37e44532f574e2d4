import {useState} from 'react';
import {authPhoneComplete, saveTokenPairFx, usePostLogin} from '@/entities/session';
import {Login, type LoginRecord} from '@/pages/login';
import {apiErrorGuard} from '@/shared/api';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useOneAtATime} from '@/shared/lib/handlers';
import {say, untilTouched} from '@/shared/lib/snack';
import {privacyPolicy, useMove} from '@/shared/routes';
import {sayStaleCaptcha, useCaptchaRetry} from './captcha';
import type {AccountRoutes} from './routes';
import {takeTypedPhone} from './typed-phone';

export const LoginScreen = () => {
  useTrackScreenView({screenClass: 'auth', screen: 'login'});
  const move = useMove<AccountRoutes>();
  const {isoCode, phone} = authPhoneComplete.useAuthPhoneComplete();
  const {mutateAsync, isLoading} = usePostLogin();
  const send = useOneAtATime(mutateAsync);
  const [error, setError] = useState<string>();

  const login = (record: LoginRecord, xCaptchaToken?: string) => {
    setError(undefined);
    const {password, isPersonalDataConsentPermitted} = record;
    const data = {password, isPersonalDataConsentPermitted, phoneNumber: takeTypedPhone(record)};
    send(
      {data, xCaptchaToken},
      {
        onSuccess: answer => saveTokenPairFx(answer.data).catch(sayNotKept),
        onError: apiErrorGuard({
          400: {CaptchaTokenInvalid: sayStaleCaptcha},
          409: {CaptchaChallengeRequired: () => askCaptcha(record)},
          422: {LoginOrPasswordIncorrect: () => setError('Номер или пароль введены неверно')},
        }),
      },
    );
  };
  const askCaptcha = useCaptchaRetry(login, () => move.to('captcha'));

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
