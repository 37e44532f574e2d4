import {useState} from 'react';
import {authorizeUser, authPhoneComplete, saveTokenPairFx, usePostLogin} from '@/entities/session';
import {Login, type LoginRecord} from '@/pages/login';
import {apiErrorGuard} from '@/shared/api';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {say} from '@/shared/lib/snack';
import {useMove} from '@/shared/routes';
import {agreement} from './agreement';
import {useCaptchaRetry} from './captcha';
import {takeTypedPhone} from './typed-phone';

export const LoginScreen = () => {
  useTrackScreenView({screenClass: 'auth', screen: 'login'});
  const move = useMove();
  const {isoCode, phone} = authPhoneComplete.useAuthPhoneComplete();
  const {mutate, isLoading} = usePostLogin();
  const [error, setError] = useState<string>();

  const login = (record: LoginRecord, xCaptchaToken?: string) => {
    setError(undefined);
    const {password, isPersonalDataConsentPermitted} = record;
    const data = {password, isPersonalDataConsentPermitted, phoneNumber: takeTypedPhone(record)};
    mutate(
      {data, xCaptchaToken},
      {
        onSuccess: answer => saveTokenPairFx(answer.data).then(() => authorizeUser(), sayNotKept),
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
      onAgreementPress={() => move.to('webView', agreement)}
      onLogin={login}
      onRecoverPassword={() => move.to('recovery')}
      onRegister={() => move.to('signUp')}
    />
  );
};

const sayNotKept = say('Не удалось авторизоваться. Попробуйте ещё раз.', {hideAfterInteraction: true});
const sayStaleCaptcha = say('Данные от SmartCaptcha неактуальны. Попробуйте ещё раз.', {
  hideAfterInteraction: true,
});
