import {tuyaApi} from '@/shared/api';
import {queryHook} from '@/shared/api/query';

const TUYA_QUERY_KEYS = {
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
