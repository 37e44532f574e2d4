import {tuyaApi} from '@/shared/api';
import {mutationHook, queryHook} from '@/shared/api/query';

export const TUYA_QUERY_KEYS = {
  all: ['tuya-api'],
  credentials: () => [...TUYA_QUERY_KEYS.all, 'credentials'],
};

/** The account that the cloud keeps for the user on the Tuya platform. */
export const useGetTuyaCredentials = queryHook(() => ({
  queryKey: TUYA_QUERY_KEYS.credentials(),
  queryFn: () => tuyaApi.getV1TuyaCredentials(),
  staleTime: 0,
  gcTime: 0,
}));

/** Has the cloud make such an account. */
export const usePostTuyaVerifyRegistration = mutationHook({
  mutationFn: () => tuyaApi.postV1TuyaRegistration(),
});

export const usePostTuyaVerifyEmail = mutationHook({
  mutationFn: (tuyaVerifyEmailRequest: {email: string}) =>
    tuyaApi.postV1TuyaVerifyEmail({tuyaVerifyEmailRequest}),
});

export const usePostTuyaVerifyEmailConfirm = mutationHook({
  mutationFn: (tuyaVerifyEmailConfirmRequest: {attemptToken: string; otp: string}) =>
    tuyaApi.postV1TuyaVerifyEmailConfirm({tuyaVerifyEmailConfirmRequest}),
});
