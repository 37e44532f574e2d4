import {
  setCodeDurationFx,
  updateAuthTokens,
  updateOtpState,
  usePostRecovery,
  usePostRegistration,
} from '@/entities/session';
import type {CreateRegistrationResponse} from '@/shared/api';
import {useOneAtATime} from '@/shared/lib/handlers';
import type {AccountFlowType} from './routes';

/** Asks the cloud to send a code to a phone. */
export const useCodeRequest = (type: AccountFlowType) => {
  const registration = usePostRegistration();
  const recovery = usePostRecovery();
  const {mutateAsync, isLoading} = type === 'RECOVER' ? recovery : registration;
  return {askCode: useOneAtATime(mutateAsync), isAsking: isLoading};
};

/** Keeps what the page that takes the code needs to know of it. */
export const keepSentCode = ({
  attemptToken,
  otpAttemptsRemain,
  resendOtpTimeout,
  durationOtp,
}: CreateRegistrationResponse) => {
  updateAuthTokens({attemptToken});
  updateOtpState({remainingAttempts: otpAttemptsRemain, resendTimeout: resendOtpTimeout});
  setCodeDurationFx(durationOtp);
};
