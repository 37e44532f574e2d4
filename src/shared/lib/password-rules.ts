/** At least six characters, Latin letters and digits only, at least one of each. */
export const validatePassword = (value: string) =>
  /^(?=.*\d)(?=.*[a-z])[a-z\d]{6,}$/i.test(value) || 'Пароль не соответствует правилам';

export const validateBothPasswords = (first: string, second: string) =>
  first === second || 'Пароли не совпадают';
