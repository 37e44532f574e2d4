export {getUserFormattedName} from './get-user-formatted-name';
export {
  $profileStore,
  emptyProfile,
  mapApiProfileResponse,
  type Profile,
  resetProfile,
  updateProfile,
  useProfile,
} from './profile-store';
export {profileQueryKeys, useDeleteProfile, useGetProfile, usePutProfile} from './requests';
