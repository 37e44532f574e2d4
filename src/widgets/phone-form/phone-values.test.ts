/*
 * Pins down how a phone form's text is judged, kept and handed on. Nothing is mocked, so the
 * expected values rest on the real country list and its masks. One table runs `checkPhone` and
 * another runs `keepPhone`, while a single case follows a number through `phoneRecord`.
 */
import {checkPhone, keepPhone, phoneRecord} from './phone-values';

const values = (countryCode: string, phone: string) => ({
  countryCode,
  phone,
  isPersonalDataConsentPermitted: true,
});

// A plus marks another country's number: `checkPhone` gives the validator an empty value for it,
// so `+4512345678` fails for RU.
test.each([
  ['RU', '(900) 123-45-6', false],
  ['RU', '(900) 123-45-67', true],
  ['RU', '90012345678', false],
  ['DE', '12345', false],
  ['DE', '123-456', true],
  ['DE', '12345678901', true],
  ['gone', '9001234567', true],
  ['RU', '+4512345678', false],
])('for %s the number %s passes: %s', (countryCode, phone, passes) => {
  // Whatever the check returns other than `true` counts as a refusal.
  expect(checkPhone(phone, values(countryCode, phone)) === true).toBe(passes);
});

// The mask turns `9001234567` into `(900) 123-45-67`, and the dial code 7 goes before that text,
// separators included.
test('a number typed without separators is handed on as its field shows it', () => {
  expect(phoneRecord(values('RU', '9001234567'))).toEqual({
    ...values('RU', '7(900) 123-45-67'),
    nationalPhone: '(900) 123-45-67',
  });
});

// Two leading digits decide what an eleventh digit means. `89123456789` reads as a Russian mobile
// number, so its 8 is dropped; `81234567890` does not, so the old text stays. A number pasted
// twice is cut to eleven digits, one too many, which the first table shows to be refused.
test.each([
  ['filled in by the phone', 'RU', '', '+79001234567', '9001234567'],
  ['pasted from a message', 'RU', '', '+7 (900) 123-45-67', '9001234567'],
  ['as written in Russia', 'RU', '', '8 900 123-45-67', '9001234567'],
  ['pasted over another', 'RU', '(900) 765-43-21', '+79001234567', '9001234567'],
  ['pasted with words', 'RU', '', 'кв. 5, тел. +7 900 123-45-67, доб. 12', '9001234567'],
  ['pasted behind half of one', 'RU', '(900) 12', '(900) 12+7 900 123-45-67', '9001234567'],
  ['pasted there as written in Russia', 'RU', '(900) 12', '(900) 128 900 123-45-67', '9001234567'],
  ['pasted with its 8 behind a plus', 'RU', '', '+8 900 123-45-67', '9001234567'],
  ['pasted twice', 'RU', '', '8 900 123-45-67 8 900 123-45-67', '90012345678'],
  ['of another country', 'RU', '', 'tel. +45 12 34 56 78', '+4512345678'],
  ['of another country that begins with 8', 'RU', '', '+852 1234 5678', '+85212345678'],
  ['of Russia where another is chosen', 'DE', '', '+7 900 123-45-67', '+79001234567'],
  ['of a country with a longer code', 'BY', '', '+375291234567', '291234567'],
  ['typed with its 8', 'RU', '(891) 234-56-78', '(891) 234-56-789', '9123456789'],
  ['typed with its dial code', 'RU', '(791) 234-56-78', '(791) 234-56-789', '9123456789'],
  ['that begins with 8 itself', 'RU', '(812) 345-67-89', '(812) 345-67-890', '(812) 345-67-89'],
  ['pasted without its code', 'RU', '', '(900) 123-45-67', '(900) 123-45-67'],
  ['typed so far', 'RU', '(70', '(701', '(701'],
  ['with a plus typed in it', 'RU', '(900) 123-45-67', '(900) +123-45-67', '(900) 123-45-67'],
  ['with a digit too many', 'RU', '(701) 123-45-67', '(701) 123-45-678', '(701) 123-45-67'],
  ['with a digit too many in the middle', 'RU', '(701) 123-45-67', '(701) 1923-45-67', '(701) 123-45-67'],
])('of a number %s the form keeps the national part', (_, countryCode, before, text, kept) => {
  expect(keepPhone(countryCode, text, before)).toBe(kept);
});
