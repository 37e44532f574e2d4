/*
 * Runs the rules for a network's name and password over sample texts and compares the first
 * message that comes out.
 */
import {passwordRules, ssidRules} from './home-network-rules';

/**
 * Rules are tried in the order of their list, and the first string is the message; undefined means
 * that all passed.
 */
const messageOf = (rules: typeof ssidRules, text: string) =>
  rules.map(rule => rule(text, {})).find(verdict => typeof verdict === 'string');

// The name of 32 letters between two blanks has 34 characters and still passes, because the length
// is taken after trimming.
test.each([
  ['Дом-2 ё', undefined],
  ['дом™', 'Название введено некорректно'],
  ['', 'Обязательно для заполнения'],
  ['   ', 'Обязательно для заполнения'],
  [` ${'a'.repeat(32)} `, undefined],
  ['a'.repeat(33), 'Поле должно содержать не более 32 символов'],
])('the network name "%s": %s', (name, message) => expect(messageOf(ssidRules, name)).toBe(message));

test.each([
  [' secret~', undefined],
  ['пароль', 'Пароль введен некорректно'],
  ['a'.repeat(128), undefined],
  ['a'.repeat(129), 'Поле должно содержать не более 128 символов'],
])('the password "%s": %s', (password, message) => expect(messageOf(passwordRules, password)).toBe(message));
