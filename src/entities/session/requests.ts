import {
  authApi,
  type CreateConfirmationModelRequest,
  type CreateLoginHashPasswordRequest,
  type CreateRegistrationInfoRequest,
  type CreateRegistrationRequest,
  isTemporary,
} from '@/shared/api';
import {mutationHook} from '@/shared/api/query';
import {noop} from '@/shared/lib/handlers';
import {$otpStore} from './account-flow';

/** A request that the cloud may refuse until a captcha is solved. */
type Challenged<Data> = {data: Data; xCaptchaToken?: string};

export const usePostLogin = mutationHook({
  mutationFn: ({data, xCaptchaToken}: Challenged<CreateLoginHashPasswordRequest>) =>
    authApi.postV1Login({createLoginHashPasswordRequest: data, xCaptchaToken}),
});

export const usePostRegistration = mutationHook({
  mutationFn: ({data, xCaptchaToken}: Challenged<CreateRegistrationRequest>) =>
    authApi.postV1Registration({createRegistrationRequest: data, xCaptchaToken}),
});

export const usePostRecovery = mutationHook({
  mutationFn: ({data, xCaptchaToken}: Challenged<CreateRegistrationRequest>) =>
    authApi.postV1AccessRecovery({createRegistrationRequest: data, xCaptchaToken}),
});

export const usePostRegistrationConfirmation = mutationHook({
  severalAtOnce: 'different', // a mistyped code is corrected before the cloud has refused it
  mutationFn: (createConfirmationModelRequest: CreateConfirmationModelRequest) =>
    authApi.postV1RegistrationConfirmation({createConfirmationModelRequest}),
});

export const usePostRecoveryConfirmation = mutationHook({
  severalAtOnce: 'different',
  mutationFn: (createConfirmationModelRequest: CreateConfirmationModelRequest) =>
    authApi.postV1AccessRecoveryConfirmation({createConfirmationModelRequest}),
});

export const usePostRegistrationCompletion = mutationHook({
  mutationFn: (request: CreateRegistrationInfoRequest) =>
    completeOnce(
      request.registrationToken,
      () => authApi.postV1RegistrationCompletion({createRegistrationInfoRequest: request}),
      () => signInWith(request.password),
    ),
});

export const usePostRecoveryCompletion = mutationHook({
  mutationFn: (request: {password: string; recoveryToken: string}) =>
    completeOnce<unknown>(
      request.recoveryToken,
      () => authApi.postV1AccessRecoveryCompletion({createCompletionRequest: request}),
      // The person signs in on the next page.
      () => signInWith(request.password).then(({data}) => logOut(data).catch(noop)),
    ),
});

/** Tokens that were sent, and of which nobody knows whether they have served. */
const unanswered = new Set<string>();

/**
 * A token serves once. If a second try is refused, the first may have set the password, and only its answer was lost: then
 * the password opens the account.
 */
const completeOnce = async <Answer>(
  token: string,
  complete: () => Promise<Answer>,
  open: () => Promise<Answer>,
) => {
  const mayHaveServed = unanswered.has(token);
  unanswered.add(token);
  try {
    return await complete();
  } catch (failure) {
    if (isTemporary(failure)) throw failure;
    unanswered.delete(token);
    if (!mayHaveServed) throw failure;
    return await open().catch(() => {
      throw failure;
    });
  }
};

const signInWith = (password: string) => {
  const phoneNumber = $otpStore.getState().phoneNumber ?? '';
  const data = {phoneNumber, password, isPersonalDataConsentPermitted: true};
  return authApi.postV1Login({createLoginHashPasswordRequest: data});
};

type Session = {logoutToken: string; accessToken: string | null};

/** The phone may have forgotten the session by the time the request leaves: it brings the session's own token. */
const logOut = ({logoutToken, accessToken}: Session) =>
  authApi.postV1Logout(
    {createLogoutRequest: {logoutToken}},
    {headers: accessToken ? {Authorization: `Bearer ${accessToken}`} : {}},
  );

export const usePostLogout = mutationHook({mutationFn: logOut});
