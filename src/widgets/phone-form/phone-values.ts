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

/** The number as its country writes it. One with another country's dial code keeps that. */
export const maskPhone = (countryCode: string, phone: string) => {
  if (isForeign(phone)) return phone;
  const {mask, largest} = masksOf(countryCode);
  return getMaskedPhone({largestMaskAvailable: largest, phoneDataMasks: mask, rawFieldValue: phone});
};

/**
 * What the form keeps of a changed text. A whole number, as the phone fills it in or a message has it, takes the place of
 * what stood there and loses its dial code. One digit more than the country has is left out.
 */
export const keepPhone = (countryCode: string, text: string, before: string): string => {
  const {shortest, largest} = masksOf(countryCode);
  const shown = maskPhone(countryCode, before);
  if (text.replace('+', '') === shown) return before; // typed, a plus says nothing yet
  const whole = text.match(WHOLE)?.[0];
  const digits = digitsOf(whole ?? text);
  if (digits.length <= largest.length && !whole) return text;
  const isMobile = countryCode === 'RU' && RUSSIAN_MOBILE.test(digits);
  if (!whole && !isMobile && hasOneMore(digits, digitsOf(before))) return before;
  const added = shown && text.startsWith(shown) ? text.slice(shown.length) : '';
  if (!whole && digitsOf(added).length >= shortest.length) return keepPhone(countryCode, added, '');

  const codes = [countryOf(countryCode).dialCode];
  if (isMobile || (countryCode === 'RU' && !whole)) codes.push(RUSSIAN_TRUNK);
  const code = codes.find(code => digits.startsWith(code));
  if (whole && !code) return `+${digits.slice(0, LONGEST)}`;
  // What is too long must not become another number by being cut, nor grow for ever.
  return digits.slice(code?.length).slice(0, largest.length + 1);
};

/** From its plus up to the words behind it. */
const WHOLE = /\+[^\da-zа-яё,;]*\d[^a-zа-яё,;+]*/i;

/** No country's numbers have more digits, with the dial code. */
const LONGEST = 15;

/** Stands for the dial code in numbers that are written for use within the country. */
const RUSSIAN_TRUNK = '8';

/** Typed with what stands before it. No shorter number begins so: the last digit is none too many. */
const RUSSIAN_MOBILE = /^[78]9\d{9}$/;

const hasOneMore = (digits: string, before: string) =>
  digits.length === before.length + 1 &&
  Array.from(digits).some((_, at) => digits.slice(0, at) + digits.slice(at + 1) === before);

const isForeign = (phone: string) => phone.startsWith('+');

export const checkPhone = (phone: string, {countryCode}: PhoneFormValues) => {
  const {shortest, largest} = masksOf(countryCode);
  return validatePhone({
    value: isForeign(phone) ? '' : phone,
    minLength: shortest.length,
    maxLength: largest.length,
  });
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
