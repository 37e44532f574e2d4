/*
 * Runs the form validators against values they must refuse and values they must let pass. Most go
 * through one table, whose single loop compares each answer with the expected message or
 * undefined. Validators that take more than the value, or answer true when it is right, have tests
 * of their own below.
 */
import * as validators from './validators';

const REQUIRED = 'Поле, обязательное для заполнения';
const EMAIL = 'Email введён некорректно';
const NUMBER = 'Неправильный формат числа';
const INTEGER = 'Поле может содержать только целые числа';

const email = validators.validateEmail();
const required = validators.required();

// Each row holds a name, a validator, its message, the wrong values and the right ones. Parameter
// type never lets validators of different arguments share the table. An empty string is right for
// all the text validators here but required, so an optional field may stay blank. A lone "-"
// passes isNumberOrFloat and is refused by readsAsNumber.
test.each<[string, (value: never) => unknown, string, unknown[], unknown[]]>([
  ['required', required, REQUIRED, [' \n', null, undefined, [], {}], [0, false, 'a', [0], new Date()]],
  [
    'validateEmail',
    email,
    EMAIL,
    ['a@b.c', 'a..b@mail.ru', 'a b@mail.ru', 'a@mail.ru.', 'a@mail', 'a@[1.2.3]', ' a@mail.ru'],
    ['', 'a.b@mail.ru', '"a b"@mail.ru', 'a@[127.0.0.1]', 'A-1@sub.Mail.RU'],
  ],
  [
    'maxLength',
    validators.maxLength({size: 20}),
    'Поле должно содержать не более 20 символов',
    ['a'.repeat(21)],
    ['', 'a'.repeat(20)],
  ],
  [
    'minLength',
    validators.minLength({size: 3}),
    'Поле должно содержать не менее 3 символов',
    ['ab'],
    ['', 'abc'],
  ],
  [
    'isNumberOrFloat',
    validators.isNumberOrFloat,
    NUMBER,
    ['5.', '1,5', '1e5', ' 1', '12\n'],
    ['12', '-3', '.5', '12.50', '', '-', 7],
  ],
  ['readsAsNumber', validators.readsAsNumber, NUMBER, ['-'], ['-3', '.5']],
  ['isInteger', validators.isInteger, INTEGER, [2.5, Number.NaN], [0, -4]],
])('%s', (_name, validate, message, wrong, right) => {
  // The value is compared along with the answer, so that a failure shows which value it was.
  for (const value of wrong) expect([value, validate(value as never)]).toEqual([value, message]);
  for (const value of right) expect([value, validate(value as never)]).toEqual([value, undefined]);
});

test('a message of the form’s own replaces the default', () => {
  expect(validators.required({message: 'Обязательное поле'})('')).toBe('Обязательное поле');
});

// Only digits count: the first has ten among its punctuation, the others nine and eleven.
test.each([
  ['(912) 345-67-89', true],
  ['912345678', 'Неправильный номер телефона'],
  ['91234567890', 'Неправильный номер телефона'],
])('the phone %p answers %p', (value, answer) => {
  expect(validators.validatePhone({value, minLength: 10, maxLength: 10})).toBe(answer);
});

test('decimals are counted from the first point', () => {
  // "1.2.3" has three characters after its first point, the second point included, so it exceeds 2
  // just as "1.234" does.
  const answers = ['1.23', '1.', '12', '1.234', '1.2.3'].map(text =>
    validators.validateMaxDecimalNumbers(text, 2),
  );
  expect(answers).toEqual([undefined, undefined, undefined, NUMBER, NUMBER]);
});

test.each([
  [' кухня ', 'Есть'],
  ['', 'Имя не может состоять только из пробелов'],
  [' \n', 'Имя не может состоять только из пробелов'],
  ['Кухня 2', true],
])('the name %p answers %p', (name, answer) => {
  const validate = validators.getNameValidator({alreadyExistMsg: 'Есть'});
  // Both sides are trimmed and lowercased before they are compared, so " кухня " meets "Кухня".
  expect(validate(name, ['Кухня', 'Спальня'])).toBe(answer);
});
