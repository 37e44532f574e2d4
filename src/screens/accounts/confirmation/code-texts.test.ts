import {codeIn, hiddenPhone, wrongCodeText} from './code-texts';

test.each([
  [undefined, 'Код введен неверно. '],
  [0, 'Код введен неверно. '],
  [1, 'Код введен неверно. Осталось 1 попытка'],
  [3, 'Код введен неверно. Осталось 3 попытки'],
  [5, 'Код введен неверно. Осталось 5 попыток'],
])('with %s attempts left a wrong code reads "%s"', (left, text) => {
  expect(wrongCodeText(left)).toBe(text);
});

test.each([
  ['Ваш код: 0123', '0123'],
  ['1234 - код для +79001234567', '1234'],
  ['Звоните 88001234567', undefined],
])('in "%s" the code is %s', (message, code) => {
  expect(codeIn(message)).toBe(code);
});

test('of the phone only the end is shown', () => {
  expect([hiddenPhone('79001234567'), hiddenPhone(null)]).toEqual(['**67', '**']);
});
