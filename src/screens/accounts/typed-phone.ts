import {authPhoneComplete} from '@/entities/session';
import {digitsOf} from '@/shared/lib/digits-of';
import type {PhoneRecord} from '@/widgets/phone-form';

/** Keeps the number for the next account page, and gives it as the cloud takes it. */
export const takeTypedPhone = ({countryCode, nationalPhone, phone}: PhoneRecord) => {
  authPhoneComplete.replace({isoCode: countryCode, phone: nationalPhone});
  return digitsOf(phone);
};
