export {getUserFormattedName} from './get-user-formatted-name';
export {
  $profileStore,
  emptyProfile,
  mapApiProfileResponse,
  type Profile,
  resetProfile,
  updatePhoneNumber,
  updateProfile,
  useProfile,
} from './profile-store';
export {profileQueryKeys, useDeleteProfile, useGetProfile, usePutProfile} from './requests';
