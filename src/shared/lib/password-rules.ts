/** At least six characters, Latin letters and digits only, at least one of each. */
export const validatePassword = (value: string) =>
  /^(?=.*\d)(?=.*[a-z])[a-z\d]{6,}$/i.test(value) || 'Пароль не соответствует правилам';

/** The same in the words of browsers and phones, which suggest passwords by them. */
export const PASSWORD_RULES =
  'minlength: 6; required: lower, upper; required: digit; allowed: lower, upper, digit;';

export const validateBothPasswords = (first: string, second: string) =>
  first === second || 'Пароли не совпадают';
