import {profileApi, type UpdateProfileRequest} from '@/shared/api';
import {mutationHook, queryHook} from '@/shared/api/query';
import {mapApiProfileResponse, type Profile, updateProfile} from './profile-store';

export const profileQueryKeys = {profile: ['profile']};

/** Whatever reads the profile also brings the kept one up to date. */
export const useGetProfile = queryHook(() => ({
  queryKey: profileQueryKeys.profile,
  queryFn: () => profileApi.getV1Profile(),
  fills: answer => updateProfile(mapApiProfileResponse(answer)),
}));

/** The cloud takes the whole profile: the rest of it goes back as it is there now, not as the phone once read it. */
export const usePutProfile = mutationHook({
  mutationFn: async (change: Partial<Profile>) => {
    const {data} = await profileApi.getV1Profile();
    const updateProfileRequest = toRequest({...mapApiProfileResponse(data), ...change});
    return profileApi.putV1Profile({updateProfileRequest});
  },
  waitsFor: () => [profileQueryKeys.profile],
});

const toRequest = ({
  firstName,
  lastName,
  middleName,
  email,
  ...profile
}: Partial<Profile>): UpdateProfileRequest => ({
  name: firstName ?? '',
  surname: lastName ?? '',
  middleName: middleName ?? '',
  email: email || undefined,
  isMarketingConsentPermitted: profile.isMarketingConsentPermitted ?? false,
});

export const useDeleteProfile = mutationHook({mutationFn: () => profileApi.deleteV1Profile()});
