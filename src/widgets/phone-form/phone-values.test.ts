import {checkPhone, phoneRecord} from './phone-values';

const values = (countryCode: string, phone: string) => ({
  countryCode,
  phone,
  isPersonalDataConsentPermitted: true,
});

test.each([
  ['RU', '(900) 123-45-6', false],
  ['RU', '(900) 123-45-67', true],
  ['RU', '90012345678', false],
  ['DE', '12345', false],
  ['DE', '123-456', true],
  ['DE', '12345678901', true],
  ['gone', '9001234567', true],
])('for %s the number %s passes: %s', (countryCode, phone, passes) => {
  expect(checkPhone(phone, values(countryCode, phone)) === true).toBe(passes);
});

test('a number typed without separators is handed on as its field shows it', () => {
  expect(phoneRecord(values('RU', '9001234567'))).toEqual({
    ...values('RU', '7(900) 123-45-67'),
    nationalPhone: '(900) 123-45-67',
  });
});
