/*
 * Checks the order of the country list and how a number is masked. Separators in the input do not
 * matter, longer German numbers take longer masks, and 7900, too short for a Russian one, comes
 * back as it was.
 */
import {getMaskedPhoneByNumber, getSortedCountries} from '.';

test('the list begins with Russia and goes on by name', () => {
  expect(
    getSortedCountries()
      .map(({isoCode}) => isoCode)
      .join(' '),
  ).toBe(
    'RU AT AD BY BE BG UK HU DE GR GE DK IL IE ES IT KZ KZ_NEW CN LV LT LI LU MC NL NO PL PT RO SM SK SI UA FI FR HR CZ CH SE EE',
  );
});

test.each([
  ['79001234567', '+7 (900) 123-45-67'],
  ['+7 (900) 123-45-67', '+7 (900) 123-45-67'],
  ['49123456', '+49 123-456'],
  ['4912345678901', '+49 (1234) 567-8901'],
  ['9977011234567', '+997 (701) 123-45-67'],
  ['7900', '7900'],
  ['+() -', undefined],
  [undefined, undefined],
])('the number %s reads %s', (phone, text) => {
  expect(getMaskedPhoneByNumber({phone})).toBe(text);
});
