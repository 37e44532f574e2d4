import {countryOf} from '@/features/phone-code-select';
import {getMaskedPhone, type PhoneMask} from '@/shared/lib/phone-masks';
import {validatePhone} from '@/shared/lib/validators';

export type PhoneFormValues = {
  countryCode: string;
  /** The national number as typed. */
  phone: string;
  isPersonalDataConsentPermitted: boolean;
};

/** What a page hands on of a phone form. */
export type PhoneRecord = Omit<PhoneFormValues, 'phone'> & {
  /** With the country's dial code. */
  phone: string;
  nationalPhone: string;
};

export const masksOf = (countryCode: string) => {
  const {mask} = countryOf(countryCode);
  return {mask, shortest: mask[0], largest: mask.at(-1) as PhoneMask};
};

/** The number as its country writes it. */
export const maskPhone = (countryCode: string, phone: string) => {
  const {mask, largest} = masksOf(countryCode);
  return getMaskedPhone({largestMaskAvailable: largest, phoneDataMasks: mask, rawFieldValue: phone});
};

export const checkPhone = (phone: string, {countryCode}: PhoneFormValues) => {
  const {shortest, largest} = masksOf(countryCode);
  return validatePhone({value: phone, minLength: shortest.length, maxLength: largest.length});
};

export const phoneRecord = ({
  countryCode,
  phone,
  isPersonalDataConsentPermitted,
}: PhoneFormValues): PhoneRecord => {
  const nationalPhone = maskPhone(countryCode, phone);
  return {
    countryCode,
    isPersonalDataConsentPermitted,
    nationalPhone,
    phone: countryOf(countryCode).dialCode + nationalPhone,
  };
};
