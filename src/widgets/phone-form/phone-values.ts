import {countryOf} from '@/features/phone-code-select';
import {digitsOf} from '@/shared/lib/digits-of';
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

/**
 * What the form keeps of a changed text. A whole number, as the phone fills it in or a message has it, loses its dial code.
 * One digit more than the country has is left out.
 */
export const keepPhone = (countryCode: string, text: string, before: string) => {
  const {length} = masksOf(countryCode).largest;
  const digits = digitsOf(text);
  const isWhole = text.trim().startsWith('+');
  if (digits.length <= length && !isWhole) return text;
  const isMobile = countryCode === 'RU' && RUSSIAN_MOBILE.test(digits);
  if (hasOneMore(digits, digitsOf(before)) && !isMobile) return before;
  const code = [countryOf(countryCode).dialCode, ...(countryCode === 'RU' ? [RUSSIAN_TRUNK] : [])].find(
    code => digits.startsWith(code),
  );
  return code ? digits.slice(code.length) : text;
};

/** Stands for the dial code in numbers that are written for use within the country. */
const RUSSIAN_TRUNK = '8';

/** Typed with what stands before it. No shorter number begins so: the last digit is none too many. */
const RUSSIAN_MOBILE = /^[78]9\d{9}$/;

const hasOneMore = (digits: string, before: string) =>
  digits.length === before.length + 1 &&
  Array.from(digits).some((_, at) => digits.slice(0, at) + digits.slice(at + 1) === before);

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
