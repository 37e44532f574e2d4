/*
 * A failed check returns a message, which is truthy, so only a strict comparison with `true` tells
 * them apart.
 */
import {validatePassword} from './password-rules';

test.each([
  ['abcde1', true],
  ['12345Z', true],
  ['abcdef', false],
  ['123456', false],
  ['abcd1', false],
  ['abcde1ы', false],
  ['abcde 1', false],
  ['abcde1!', false],
  ['abcde1\n', false],
])('as a password %j passes: %s', (password, passes) => {
  expect(validatePassword(password) === true).toBe(passes);
});
