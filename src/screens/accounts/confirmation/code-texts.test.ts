/*
 * Checks the texts about codes: the plural for the attempts left, no count for undefined or zero,
 * and a phone number hidden except for its end.
 */
import {hiddenPhone, wrongCodeText} from './code-texts';

test.each([
  [undefined, 'Код введен неверно. '],
  [0, 'Код введен неверно. '],
  [1, 'Код введен неверно. Осталось 1 попытка'],
  [3, 'Код введен неверно. Осталось 3 попытки'],
  [5, 'Код введен неверно. Осталось 5 попыток'],
])('with %s attempts left a wrong code reads "%s"', (left, text) => {
  expect(wrongCodeText(left)).toBe(text);
});

test('of the phone only the end is shown', () => {
  expect([hiddenPhone('79001234567'), hiddenPhone(null)]).toEqual(['**67', '**']);
});
