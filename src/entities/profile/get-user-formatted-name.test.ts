/*
 * Pins the listed form: capitalised first name, then the surname's initial, with a bare full stop
 * when it is empty.
 */
import {getUserFormattedName} from './get-user-formatted-name';

test.each([
  ['анна', 'петрова', 'Анна П.'],
  ['Анна Мария', '', 'Анна Мария .'],
])('%s %s is listed as "%s"', (name, surname, listed) => {
  expect(getUserFormattedName({name, surname})).toBe(listed);
});
