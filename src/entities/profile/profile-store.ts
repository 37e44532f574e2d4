import {useUnit} from 'effector-react';
import type {ReadProfileResponse} from '@/shared/api';
import {blank, flag, orElse, record, type Shaped, text} from '@/shared/lib/shape';
import {createRecordStore} from '@/shared/lib/store';

const profile = record({
  firstName: orElse(text, ''),
  lastName: orElse(text, ''),
  middleName: orElse(text, ''),
  phoneNumber: orElse(text, ''),
  email: orElse(text, ''),
  /** Whether advertising may be sent. */
  isMarketingConsentPermitted: orElse(flag, false),
});

export type Profile = Shaped<typeof profile>;

export const emptyProfile = blank(profile);

/** The user's own data as last read from the cloud. Signing out keeps it; only deleting the account empties it. */
export const {
  $store: $profileStore,
  update: updateProfile,
  reset: resetProfile,
} = createRecordStore(emptyProfile, {persist: 'profile', shape: profile});

// These two are for callers of their own: the app's pages ask `useGetProfile`, which brings the number too.
export const updatePhoneNumber = updateProfile.prepend((phoneNumber: string) => ({phoneNumber}));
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
