/*
 * Describes the countries whose dial codes can be chosen: code, flag, name and number masks. The
 * rows of a compact table are turned by describe, once, when the module loads, into records that
 * know their own code and how many digits each mask holds. The lookup by code and the sorted list
 * both hand out these same records, so a caller must not change them.
 */
import type {PhoneMask} from '@/shared/lib/phone-masks';
import type {IconName} from '@/shared/ui/icons';

export type PhoneCodeMetadata = {
  /**
   * The key in the table, which tells countries apart where the dial code can't: RU and KZ share
   * 7. It need not have two letters, as KZ_NEW shows.
   */
  isoCode: string;
  /** Digits only. */
  dialCode: string;
  icon: IconName;
  /** From the shortest national number that the country accepts to the longest. */
  mask: readonly [PhoneMask, ...PhoneMask[]];
  label: string;
};

/**
 * The codes are taken from the icon names: IconFlagRUS gives RUS, while names of other icons give
 * never and drop out of the union. A row whose flag has no icon does not compile.
 */
type FlagCode = {[Name in IconName]: Name extends `IconFlag${infer Code}` ? Code : never}[IconName];
/**
 * At least one pattern is required. Each 9 in it is a digit of the national number, and the rest
 * is punctuation.
 */
type Row = [dialCode: string, flag: FlagCode, label: string, ...patterns: [string, ...string[]]];

/**
 * Within a row the patterns must go from short to long, which the compiler does not check. Those
 * of DE hold 6, 7, 8, 9, 10 and 11 digits.
 */
const countries: Record<string, Row> = {
  RU: ['7', 'RUS', 'Россия', '(999) 999-99-99'],
  AD: ['376', 'AND', 'Андорра', '999-999'],
  AT: ['43', 'AUT', 'Австрия', '(999) 999-9999'],
  BE: ['32', 'BEL', 'Бельгия', '(999) 999-9999'],
  BG: ['359', 'BGR', 'Болгария', '(999) 999-9999'],
  BY: ['375', 'BLR', 'Беларусь', '(99) 999-99-99'],
  CH: ['41', 'CHE', 'Швейцария', '99-999-9999'],
  CN: ['86', 'CHN', 'Китай', '(999) 9999-999', '(999) 9999-9999', '(99) 99999-99999'],
  CZ: ['420', 'CZE', 'Чехия', '(999) 999-999'],
  DE: [
    '49',
    'DEU',
    'Германия',
    '999-999',
    '(999) 99-99',
    '(999) 99-999',
    '(999) 99-9999',
    '(999) 999-9999',
    '(9999) 999-9999',
  ],
  DK: ['45', 'DNK', 'Дания', '99-99-99-99'],
  EE: ['372', 'EST', 'Эстония', '999-9999', '9999-9999'],
  ES: ['34', 'ESP', 'Испания', '(999) 999-999'],
  FI: ['358', 'FIN', 'Финляндия', '(99) 999-99-99', '(999) 999-99-99'],
  FR: ['33', 'FRA', 'Франция', '(999) 999-999'],
  GE: ['995', 'GEO', 'Грузия', '(999) 999-999'],
  GR: ['30', 'GRC', 'Греция', '(999) 999-9999'],
  HR: ['385', 'HRV', 'Хорватия', '99-999-999'],
  HU: ['36', 'HUN', 'Венгрия', '(999) 999-999'],
  IE: ['353', 'IRL', 'Ирландия', '(999) 999-999'],
  IL: ['972', 'ISR', 'Израиль', '999-9999', '(99) 999-9999', '(999) 999-9999'],
  IT: ['39', 'ITA', 'Италия', '(999) 9999-999'],
  KZ: ['7', 'KAZ', 'Казахстан', '(999) 999-99-99'],
  KZ_NEW: ['997', 'KAZ', 'Казахстан', '(999) 999-99-99'],
  LI: ['423', 'LIE', 'Лихтенштейн', '(999) 999-9999'],
  LT: ['370', 'LTU', 'Литва', '(999) 99-999'],
  LU: ['352', 'LUX', 'Люксембург', '(999) 999-999'],
  LV: ['371', 'LVA', 'Латвия', '99-999-999'],
  MC: ['377', 'MCO', 'Монако', '99-999-999', '(999) 999-999'],
  NL: ['31', 'NLD', 'Нидерланды', '99-999-9999'],
  NO: ['47', 'NOR', 'Норвегия', '(999) 99-999'],
  PL: ['48', 'POL', 'Польша', '(999) 999-999'],
  PT: ['351', 'PRT', 'Португалия', '99-999-9999'],
  RO: ['40', 'ROU', 'Румыния', '99-999-9999'],
  SE: ['46', 'SWE', 'Швеция', '99-999-9999'],
  SI: ['386', 'SVN', 'Словения', '99-999-999'],
  SK: ['421', 'SVK', 'Словакия', '(999) 999-999'],
  SM: ['378', 'SMR', 'Сан Марино', '9999-999999'],
  UA: ['380', 'UKR', 'Украина', '(99) 999-99-99'],
  UK: ['44', 'GBR', 'Великобритания', '99-9999-9999'],
};

/**
 * This runs while the module loads. It can call describe, which stands further down, because
 * function declarations are hoisted; a const arrow there would not be ready yet.
 */
export const PHONE_CODES_METADATA: Readonly<Record<string, PhoneCodeMetadata>> = Object.fromEntries(
  Object.entries(countries).map(([isoCode, row]) => [isoCode, describe(isoCode, row)]),
);

/**
 * Must stay a key of the table: unknown codes fall back to it, and the list begins with it.
 */
export const INITIAL_ISO_CODE = 'RU';

/** Russia for a code that the table lacks. */
export const countryOf = (isoCode: string) =>
  PHONE_CODES_METADATA[
    Object.hasOwn(PHONE_CODES_METADATA, isoCode) ? isoCode : INITIAL_ISO_CODE
  ] as PhoneCodeMetadata;

/** Russia, then the others by name. */
export const getSortedCountries = () => {
  const first = countryOf(INITIAL_ISO_CODE);
  // Comparing by identity works because countryOf returns the table's own record, not a copy.
  const others = Object.values(PHONE_CODES_METADATA).filter(country => country !== first);
  // Sorts the new array that filter made, by Russian name and not by code: AT (Австрия) comes
  // before AD (Андорра). KZ and KZ_NEW have the same name and keep the order of the table, since
  // the sort is stable.
  return [first, ...others.sort((a, b) => a.label.localeCompare(b.label, 'ru'))];
};

function describe(isoCode: string, [dialCode, flag, label, ...patterns]: Row): PhoneCodeMetadata {
  // Counts the nines: "(999) 999-99-99" has length 10, without the dial code.
  const mask = patterns.map(pattern => ({pattern, length: pattern.replace(/[^9]/g, '').length}));
  // map loses the knowledge that there is at least one pattern, which Row guarantees; the cast
  // brings it back.
  return {isoCode, dialCode, icon: `IconFlag${flag}`, mask: mask as [PhoneMask], label};
}
