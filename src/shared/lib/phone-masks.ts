import {digitsOf} from './digits-of';

/** Each 9 of the pattern stands for a digit; `length` counts them. */
export type PhoneMask = {pattern: string; length: number};

type Field = {largestMaskAvailable: PhoneMask; phoneDataMasks: readonly PhoneMask[]; rawFieldValue: string};

/** The phone as typed so far, in the shortest of the country's masks that has room for it. */
export const getMaskedPhone = ({largestMaskAvailable, phoneDataMasks, rawFieldValue}: Field) => {
  const digits = digitsOf(rawFieldValue);
  const [mask = largestMaskAvailable] = phoneDataMasks
    .filter(({length}) => length >= digits.length)
    .sort((a, b) => a.length - b.length);
  return fillMask(mask.pattern, digits);
};

/** Ends with the last digit, so that deleting always deletes one; digits beyond the pattern stand at its end. */
export const fillMask = (pattern: string, digits: string) => {
  let text = '';
  let used = 0;
  for (const char of pattern) {
    if (used === digits.length) return text;
    text += char === '9' ? digits[used++] : char;
  }
  return text + digits.slice(used);
};
