import {
  authApi,
  type CreateConfirmationModelRequest,
  type CreateLoginHashPasswordRequest,
  type CreateRegistrationInfoRequest,
  type CreateRegistrationRequest,
} from '@/shared/api';
import {mutationHook} from '@/shared/api/query';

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
  mutationFn: (createRegistrationInfoRequest: CreateRegistrationInfoRequest) =>
    authApi.postV1RegistrationCompletion({createRegistrationInfoRequest}),
});

export const usePostRecoveryCompletion = mutationHook({
  mutationFn: (createCompletionRequest: {password: string; recoveryToken: string}) =>
    authApi.postV1AccessRecoveryCompletion({createCompletionRequest}),
});

export const usePostLogout = mutationHook({
  /** The phone may have forgotten the session by the time the request leaves: it brings the session's own token. */
  mutationFn: ({logoutToken, accessToken}: {logoutToken: string; accessToken: string | null}) =>
    authApi.postV1Logout(
      {createLogoutRequest: {logoutToken}},
      {headers: accessToken ? {Authorization: `Bearer ${accessToken}`} : {}},
    ),
});
