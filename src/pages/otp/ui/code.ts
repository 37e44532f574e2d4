import {digitsOf} from '@/shared/lib/digits-of';

export const CODE_LENGTH = 4;

/** The four digits that stand by themselves in a text message. */
export const codeIn = (message: string) => message.match(/(?<!\d)\d{4}(?!\d)/)?.[0];

/**
 * What the field keeps of a changed text. A code may be pasted with its message, also behind digits that stand there
 * already. One digit more than it has is left out.
 */
export const keepCode = (text: string, before: string) => {
  const added = text.startsWith(before) ? text.slice(before.length) : '';
  const source = codeIn(added) || digitsOf(added).length === CODE_LENGTH ? added : text;
  const digits = codeIn(source) ?? digitsOf(source);
  const isOneTooMany = digits.length > CODE_LENGTH && text.length === before.length + 1;
  return isOneTooMany ? before : digits.slice(0, CODE_LENGTH);
};
