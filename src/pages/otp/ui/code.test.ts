/*
 * Checks how a four-digit code is found in a message and what the field keeps after typing or
 * pasting. Rows of the second table give the text before, the changed text and the result.
 */
import {codeIn, keepCode} from './code';

test.each([
  ['Ваш код: 0123', '0123'],
  ['1234 - код для +79001234567', '1234'],
  ['Звоните 88001234567', undefined],
])('in "%s" the code is %s', (message, code) => {
  expect(codeIn(message)).toBe(code);
});

/**
 * Its date and time hold eight more digits, but in pairs, so 9270 is the only run of exactly four.
 */
const MESSAGE = 'Регистрация 03.01 в 10:20. Ваш код: 9270';

test.each([
  ['typed so far', '92', '927', '927'],
  ['with a letter typed in it', '92', '92a', '92'],
  ['with a digit too many', '9270', '92701', '9270'],
  ['pasted in two halves', '', '92 70', '9270'],
  ['pasted with its message', '', MESSAGE, '9270'],
  ['pasted with it behind half of one', '12', `12${MESSAGE}`, '9270'],
  ['pasted in two halves behind half of one', '12', '1292 70', '9270'],
  ['pasted over its first digit', '9', '9270 - ваш код на 10 минут', '9270'],
  ['pasted with it behind a wrong one', '1111', `1111${MESSAGE}`, '9270'],
])('of a code %s the field keeps the code', (_, before, text, kept) => {
  expect(keepCode(text, before)).toBe(kept);
});
