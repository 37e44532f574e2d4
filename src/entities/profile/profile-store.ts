import {useUnit} from 'effector-react';
import type {ReadProfileResponse} from '@/shared/api';
import {createRecordStore} from '@/shared/lib/store';

export type Profile = {
  firstName: string;
  lastName: string;
  middleName: string;
  phoneNumber: string;
  email: string;
  /** Whether advertising may be sent. */
  isMarketingConsentPermitted: boolean;
};

export const emptyProfile: Profile = {
  firstName: '',
  lastName: '',
  middleName: '',
  phoneNumber: '',
  email: '',
  isMarketingConsentPermitted: false,
};

/** The user's own data as last read from the cloud. Signing out keeps it; only deleting the account empties it. */
export const {
  $store: $profileStore,
  update: updateProfile,
  reset: resetProfile,
} = createRecordStore(emptyProfile, {persist: 'profile'});

export const useProfile = () => useUnit($profileStore);

/** What the cloud leaves out stays out. */
export const mapApiProfileResponse = (answer: ReadProfileResponse): Partial<Profile> => ({
  firstName: answer.name,
  lastName: answer.surname,
  middleName: answer.middleName,
  email: answer.email,
  phoneNumber: answer.phoneNumber,
  isMarketingConsentPermitted: answer.isMarketingConsentPermitted,
});
