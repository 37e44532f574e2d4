import {profileApi, type UpdateProfileRequest} from '@/shared/api';
import {mutationHook, queryHook} from '@/shared/api/query';
import {mapApiProfileResponse, updateProfile} from './profile-store';

export const profileQueryKeys = {profile: ['profile']};

/** Whatever reads the profile also brings the kept one up to date. */
export const useGetProfile = queryHook(() => ({
  queryKey: profileQueryKeys.profile,
  queryFn: () => profileApi.getV1Profile(),
  fills: answer => updateProfile(mapApiProfileResponse(answer)),
}));

export const usePutProfile = mutationHook({
  mutationFn: (updateProfileRequest: UpdateProfileRequest) => profileApi.putV1Profile({updateProfileRequest}),
  waitsFor: () => [profileQueryKeys.profile],
});

export const useDeleteProfile = mutationHook({mutationFn: () => profileApi.deleteV1Profile()});
