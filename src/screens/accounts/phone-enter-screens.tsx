/*
 * Shows the phone-entry page for both sign-up and password recovery through one connector that
 * differs by `type`. On submit the typed number is kept by takeTypedPhone and its digits go to
 * askCode. Once the code is sent, those digits enter the OTP state and the user moves to
 * confirmation with the same type. A failed request is answered from the `failures` table.
 */
import {authPhoneComplete, updateOtpState} from '@/entities/session';
import {AccountPhoneEnter} from '@/pages/account-phone-enter';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {say, untilTouched} from '@/shared/lib/snack';
import {privacyPolicy, useMove} from '@/shared/routes';
import type {PhoneRecord} from '@/widgets/phone-form';
import {sayStaleCaptcha} from './captcha';
import {useCodeRequest} from './code-request';
import type {AccountFlowType, AccountRoutes} from './routes';
import {takeTypedPhone} from './typed-phone';

export const SignUpScreen = () => <AccountPhoneEnterConnector type="CREATE" />;

export const RecoveryScreen = () => <AccountPhoneEnterConnector type="RECOVER" />;

const flows = {
  CREATE: {screen: 'registration', headerTitle: 'Регистрация'},
  RECOVER: {screen: 'resetPassword', headerTitle: 'Восстановление пароля'},
};

const AccountPhoneEnterConnector = ({type}: {type: AccountFlowType}) => {
  const {screen, headerTitle} = flows[type];
  useTrackScreenView({screenClass: 'auth', screen});
  const move = useMove<AccountRoutes>();
  const {isoCode, phone} = authPhoneComplete.useAuthPhoneComplete();
  const {askCode, isAsking} = useCodeRequest({
    type,
    failures,
    onSent: phoneNumber => {
      // Stored before the move, because the route carries the type but not the number.
      updateOtpState({phoneNumber});
      move.to('confirmation', {type});
    },
  });
  const submit = (record: PhoneRecord) => {
    const {isPersonalDataConsentPermitted} = record;
    // takeTypedPhone runs before the request goes out, so the typed number is kept even if the
    // request fails.
    askCode({phoneNumber: takeTypedPhone(record), isPersonalDataConsentPermitted});
  };

  return (
    <AccountPhoneEnter
      headerTitle={headerTitle}
      initialCountry={isoCode}
      initialPhone={phone}
      isLoading={isAsking}
      onAgreementPress={() => move.to('webView', privacyPolicy('auth'))}
      onSubmit={submit}
    />
  );
};

const sayNoCode = say('Невозможно перезапросить код. Попробуйте позже.', untilTouched);

/**
 * Keyed by code, then by error name under 400 and 422. It may stand below the connector, which
 * reads it while rendering, but sayNoCode must stand above it.
 */
const failures = {
  400: {
    CaptchaTokenInvalid: sayStaleCaptcha,
    otherwise: say('Произошла ошибка. Попробуйте ещё раз.', untilTouched),
  },
  418: say(
    'Мы зарегистрировали подозрительный трафик, исходящий из вашей сети. Возможно, вы отправляете запросы очень часто. Повторите запрос позднее',
  ),
  422: {
    OtpAttemptsLimitError: sayNoCode,
    PersonalDataConsentError: sayNoCode,
    ResendOtpTimeoutError: sayNoCode,
  },
};
