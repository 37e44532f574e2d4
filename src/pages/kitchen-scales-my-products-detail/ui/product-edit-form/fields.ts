/*
 * Describes the fields of the product form as data, which the form draws in this order. A rule
 * gets the typed text and returns a message if it fails. The limit of 100 grams concerns three
 * fields at once, so it stands apart from the rules.
 */
import {getValidNumber} from '@/shared/lib/numbers';
import {
  atLeast,
  atMost,
  isNumberOrFloat,
  maxLength,
  minLength,
  readsAsNumber,
  validateMaxDecimalNumbers,
} from '@/shared/lib/validators';
import {deviceInfo} from '@/shared/platform/device';
import {type FieldRow, filled} from '@/shared/ui/form';

/** The numbers are texts as typed. */
export type ProductValues = {
  title: string;
  proteins: string;
  fats: string;
  carbohydrates: string;
  totalKKal: string;
  isSaveForAllUsers: boolean;
};

type Row = FieldRow<ProductValues> & {name: keyof ProductValues};
type TextRule = (value: string) => string | boolean | undefined;

/**
 * Only the rule sees the trimmed text, the value keeps its spaces: " ёж " counts as 2 characters
 * and misses the minimum of 3.
 */
const trimmed =
  (rule: TextRule): TextRule =>
  value =>
    rule(value.trim());

/**
 * An empty text passes, which leaves the message to the "filled" rule at the end of the title's
 * rules.
 */
const plainName: TextRule = name => /^[\dA-Za-zА-Яа-яЁё -]*$/.test(name) || 'Название введено некорректно';

export const titleField = {
  name: 'title',
  label: 'Название',
  placeholder: 'Введите название',
  returnKeyType: 'next',
  rules: [
    plainName,
    trimmed(minLength({size: 3})),
    trimmed(maxLength({size: 30})),
    trimmed(filled('Обязательно для заполнения')),
  ],
} satisfies Row;

/**
 * Outer spaces and case do not count: "борщ " clashes with " Борщ ".
 */
export const uniqueName = (existedNames: string[]): TextRule => {
  const plain = (name: string) => name.trim().toLowerCase();
  return name =>
    !existedNames.some(taken => plain(taken) === plain(name)) || 'У вас уже есть продукт с таким названием';
};

/**
 * The limits stand before the format rules, so "-0.1" is told the minimum, not that its format is
 * wrong.
 */
const numberRules = (...limits: TextRule[]): TextRule[] => [
  filled('Обязательное поле'),
  ...limits,
  isNumberOrFloat,
  readsAsNumber,
  value => validateMaxDecimalNumbers(value, 2),
];

const numberField = <Name extends keyof ProductValues>(name: Name, label: string, rules: TextRule[]) =>
  ({
    name,
    label,
    rules,
    placeholder: '0',
    keyboardType: 'decimal-pad',
    // The number pad of an iPhone has no key that says "next".
    returnKeyType: deviceInfo.os === 'ios' ? 'done' : 'next',
    parse: getValidNumber,
  }) satisfies Row;

/**
 * No upper limit for a single field: weighsTooMuch judges the three together.
 */
const grams = numberRules(atLeast(0, 'г'));

export const numberFields = [
  numberField('proteins', 'Белки', grams),
  numberField('fats', 'Жиры', grams),
  numberField('carbohydrates', 'Углеводы', grams),
  numberField('totalKKal', 'Ккал на 100г', numberRules(atLeast(1), atMost(1000))),
];

/**
 * Whole numbers add up exactly: 20 + 8390 + 1590 is 10000, which is not too much. The rules allow
 * two decimals, so rounding loses nothing.
 */
const hundredths = (grams: string) => Math.round(Number(grams) * 100);

/** 100 grams hold no more than 100 grams. In fractions, 0.2 + 83.9 + 15.9 would be more. */
export const weighsTooMuch = ({
  proteins,
  fats,
  carbohydrates,
}: Pick<ProductValues, 'proteins' | 'fats' | 'carbohydrates'>) =>
  hundredths(proteins) + hundredths(fats) + hundredths(carbohydrates) > 100 * 100;
