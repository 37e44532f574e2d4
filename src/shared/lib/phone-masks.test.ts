/*
 * Eight digits outgrow the short mask and take the long one; eleven outgrow both, so the last
 * digit trails the filled pattern.
 */
import {getMaskedPhone} from './phone-masks';

const short = {pattern: '999-9999', length: 7};
const long = {pattern: '(999) 999-99-99', length: 10};

test.each([
  ['', ''],
  ['123', '123'],
  ['1234', '123-4'],
  ['123-4567', '123-4567'],
  ['12345678', '(123) 456-78'],
  ['12345678901', '(123) 456-78-901'],
])('the typed %p shows as %p', (rawFieldValue, text) => {
  const field = {largestMaskAvailable: long, phoneDataMasks: [short, long], rawFieldValue};
  expect(getMaskedPhone(field)).toBe(text);
});
