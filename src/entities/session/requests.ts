import {
  authApi,
  type CreateAuthCredentialsResponse,
  type CreateConfirmationModelRequest,
  type CreateLoginHashPasswordRequest,
  type CreateRegistrationInfoRequest,
  type CreateRegistrationRequest,
  hasStatus,
  redeem,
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
    redeem(request.registrationToken, {
      send: () => authApi.postV1RegistrationCompletion({createRegistrationInfoRequest: request}),
      find: () => signInWith(request.password),
    }),
});

export const usePostRecoveryCompletion = mutationHook({
  mutationFn: (request: {password: string; recoveryToken: string}) =>
    redeem<unknown>(request.recoveryToken, {
      send: () => authApi.postV1AccessRecoveryCompletion({createCompletionRequest: request}),
      find: async () => {
        const session = await signInWith(request.password);
        await logOut(session.data).catch(noop); // the person signs in on the next page
        return session;
      },
    }),
});

/** Only a password that was set opens the account. */
const signInWith = (password: string) => {
  const phoneNumber = $otpStore.getState().phoneNumber ?? '';
  const data = {phoneNumber, password, isPersonalDataConsentPermitted: true};
  return authApi.postV1Login({createLoginHashPasswordRequest: data});
};

/** The phone has forgotten the session by then. If its token had run out, new ones are fetched for this alone. */
const logOut = (session: CreateAuthCredentialsResponse) =>
  endInCloud(session).catch(async refusal => {
    if (!hasStatus(refusal, 401)) throw refusal;
    const {refreshToken} = session;
    return endInCloud((await authApi.postV1Refresh({createRefreshModelRequest: {refreshToken}})).data);
  });

/** Somebody else may have signed in by the time the request leaves: it brings the session's own token. */
const endInCloud = ({logoutToken, accessToken}: CreateAuthCredentialsResponse) =>
  authApi.postV1Logout(
    {createLogoutRequest: {logoutToken}},
    {headers: {Authorization: `Bearer ${accessToken}`}},
  );

export const usePostLogout = mutationHook({mutationFn: logOut});
