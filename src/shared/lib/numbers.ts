/** The number rounded to so many decimals. A half, as it reads in decimal writing, rounds away from 0. */
export const toFixedNumber = (value: number, decimals: number) => {
  const factor = 10 ** decimals;
  // 1.005 is held as 1.00499…: the nudge lets it count as the half that it reads as.
  return Math.round(value * factor * (1 + Number.EPSILON)) / factor;
};

/** 7 as "07". */
export const twoDigits = (value: number) => String(value).padStart(2, '0');

export const valueToPercent = (value: number, max: number) => Math.round((value * 100) / max);

export const percentToValue = (percent: number, max: number) => Math.round((max * percent) / 100);

const BYTES_IN_MEGABYTE = 1024 * 1024;

/** Rounded up. */
export const convertByteToMegabyte = (bytes: number, {decimal = 0} = {}) => {
  const factor = 10 ** Math.max(0, Math.trunc(decimal));
  return Math.ceil((bytes / BYTES_IN_MEGABYTE) * factor) / factor;
};

/** What a numeric field keeps of the typed text: Russian keyboards write the decimal point as a comma. */
export const getValidNumber = (text: string) => text.replace(/\s/g, '').replaceAll(',', '.');
