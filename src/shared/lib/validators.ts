import {digitsOf} from './digits-of';
import type {PickerItem} from './picker-lists';

// Each validator answers a message when the value is wrong, and nothing or true when it is right.

type Settings = {message?: string};
type SizeSettings = Settings & {size: number};

export const WRONG_NUMBER = 'Неправильный формат числа';

export const required =
  ({message = 'Поле, обязательное для заполнения'}: Settings = {}) =>
  (value: unknown) =>
    isEmpty(value) ? message : undefined;

/** Refuses the option that stands for "not chosen yet". */
export const validatePickerValue = (item?: PickerItem) =>
  item?.value || item?.value === 0 ? undefined : 'Обязательное поле';

export const validatePhone = (phone: {value: string; minLength: number; maxLength: number}) => {
  const count = digitsOf(phone.value).length;
  return (count >= phone.minLength && count <= phone.maxLength) || 'Неправильный номер телефона';
};

const EMAIL =
  /^([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(\[\d{1,3}(\.\d{1,3}){3}\]|([a-z\d-]+\.)+[a-z]{2,})$/i;

export const validateEmail =
  ({message = 'Email введён некорректно'}: Settings = {}) =>
  (value: string) =>
    !value || EMAIL.test(value) ? undefined : message;

export const maxLength =
  ({size, message = `Поле должно содержать не более ${size} символов`}: SizeSettings) =>
  (value: string) =>
    value.length > size ? message : undefined;

export const minLength =
  ({size, message = `Поле должно содержать не менее ${size} символов`}: SizeSettings) =>
  (value: string) =>
    value && value.length < size ? message : undefined;

/** Refuses a blank name and one that is taken, whatever its letter case. */
export const getNameValidator =
  ({alreadyExistMsg}: {alreadyExistMsg: string}) =>
  (name: string, existing: readonly string[]) => {
    const wanted = plain(name);
    if (!wanted) return 'Имя не может состоять только из пробелов';
    return existing.some(taken => plain(taken) === wanted) ? alreadyExistMsg : true;
  };

/** For a typed number. A text that is none has a validator of its own. */
export const atLeast =
  (min: number, unit = '') =>
  (value: string) =>
    Number(value) < min ? `Минимальное значение ${min} ${unit}`.trim() : undefined;

export const atMost =
  (max: number, unit = '') =>
  (value: string) =>
    Number(value) > max ? `Максимальное значение ${max} ${unit}`.trim() : undefined;

export const isNumberOrFloat = (value: string | number) =>
  typeof value === 'number' || /^-?\d*(\.\d+)?$/.test(value) ? undefined : WRONG_NUMBER;

/** For what goes on as a number: a lone minus has its form and is none. */
export const readsAsNumber = (value: string) => (Number.isNaN(Number(value)) ? WRONG_NUMBER : undefined);

export const isInteger = (value: number) =>
  Number.isInteger(value) ? undefined : 'Поле может содержать только целые числа';

export const validateMaxDecimalNumbers = (value: string, max: number) => {
  const point = value.indexOf('.');
  return point >= 0 && value.length - point - 1 > max ? WRONG_NUMBER : undefined;
};

/** The record's own key, not one that every object has. */
export const hasOwnPropertyUntyped = <Key extends string>(
  record: object,
  key: Key,
): record is Record<Key, unknown> => Object.hasOwn(record, key);

type Types = {
  string: string;
  number: number;
  boolean: boolean;
  object: object | null;
  function: () => unknown;
};

/** The same for a value of one type. For callers of their own: the app reads what comes from outside by its shape. */
// biome-ignore lint/suspicious/noShadowRestrictedNames: nothing here calls the global one
export const hasOwnProperty = <Key extends string, Type extends keyof Types>(
  record: object,
  key: Key,
  type: Type,
): record is Record<Key, Types[Type]> => hasOwnPropertyUntyped(record, key) && typeof record[key] === type;

function isEmpty(value: unknown) {
  if (value === null || value === undefined) return true;
  if (typeof value === 'string') return !value.trim();
  return typeof value === 'object' && !(value instanceof Date) && Object.keys(value).length === 0;
}

function plain(name: string) {
  return name.trim().toLowerCase();
}
