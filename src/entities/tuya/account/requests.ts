import {tuyaApi} from '@/shared/api';
import {mutationHook, queryHook} from '@/shared/api/query';
import {signInByEmail} from './sign-in';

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

export const usePostTuyaVerifyEmail = mutationHook({
  mutationFn: (tuyaVerifyEmailRequest: {email: string}) =>
    tuyaApi.postV1TuyaVerifyEmail({tuyaVerifyEmailRequest}),
});

/** Signs in to the account that the cloud makes for the proven address. The answer is whether the session has lasted. */
export const usePostTuyaVerifyEmailConfirm = mutationHook({
  mutationFn: async ({email, ...proof}: {email: string; attemptToken: string; otp: string}) => {
    const {data} = await tuyaApi.postV1TuyaVerifyEmailConfirm({tuyaVerifyEmailConfirmRequest: proof});
    return signInByEmail({email, password: data.password});
  },
});
