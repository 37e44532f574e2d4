import {
  setCodeDurationFx,
  updateAuthTokens,
  updateOtpState,
  usePostRecovery,
  usePostRegistration,
} from '@/entities/session';
import {apiErrorGuard, type CreateRegistrationResponse, type ErrorHandlers} from '@/shared/api';
import {useMove} from '@/shared/routes';
import {useCaptchaRetry} from './captcha';
import type {AccountFlowType, AccountRoutes} from './routes';

type Asked = {phoneNumber: string; isPersonalDataConsentPermitted: boolean};

type Props = {type: AccountFlowType; failures: ErrorHandlers; onSent: (phoneNumber: string) => void};

/** Asks the cloud to send a code to a phone, after a captcha if it wants one. `type` stays the same for a page's life. */
export const useCodeRequest = ({type, failures, onSent}: Props) => {
  const move = useMove<AccountRoutes>();
  const useRequest = type === 'RECOVER' ? usePostRecovery : usePostRegistration;
  const {send, isLoading} = useRequest({
    onError: (error, {data}) =>
      apiErrorGuard({...failures, 409: {CaptchaChallengeRequired: () => askCaptcha(data)}})(error),
  });
  const askCode = (data: Asked, xCaptchaToken?: string) =>
    send({data, xCaptchaToken}, answer => {
      keepSentCode(answer.data);
      onSent(data.phoneNumber);
    });
  const askCaptcha = useCaptchaRetry(askCode, () => move.to('captcha'));
  return {askCode: (data: Asked) => askCode(data), isAsking: isLoading};
};

/** What the page that takes the code needs to know of it. */
const keepSentCode = ({
  attemptToken,
  otpAttemptsRemain,
  resendOtpTimeout,
  durationOtp,
}: CreateRegistrationResponse) => {
  updateAuthTokens({attemptToken});
  updateOtpState({remainingAttempts: otpAttemptsRemain, resendTimeout: resendOtpTimeout});
  setCodeDurationFx(durationOtp);
};
