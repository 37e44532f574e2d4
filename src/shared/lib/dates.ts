import {differenceInYears} from 'date-fns/differenceInYears';
import {format} from 'date-fns/format';
import {isThisYear} from 'date-fns/isThisYear';
import {isToday} from 'date-fns/isToday';
import {isYesterday} from 'date-fns/isYesterday';
import {ru} from 'date-fns/locale/ru';
import {parseISO} from 'date-fns/parseISO';

export const EDateFormat = {
  yyyyMMdd: 'yyyy-MM-dd',
  ddMMyyyy: 'dd.MM.yyyy',
  ddMonth: 'dd MMMM',
  ddMMM: 'dd MMM',
  ddMonthyyyy: 'dd MMMM yyyy',
  /** The short weekday, not the day of the month. */
  d: 'EEEEEE',
  dd: 'dd',
  Hmm: 'H:mm',
  HHmm: 'HH:mm',
  dMM: 'd.MM',
  ddMonthHHmm: 'dd MMMM, HH:mm',
  ddMonthyyyyHHmm: 'dd MMMM yyyy, HH:mm',
  eeee: 'EEEE',
  MMMMyyyy: 'LLLL yyyy',
} as const;

/** Takes a date, milliseconds since 1970 or an ISO text; throws on anything that is no date. */
export const formatDate = (value: Date | number | string, pattern: string) =>
  format(typeof value === 'string' ? parseISO(value) : value, pattern, {locale: ru});

/** For callers of their own: the app picks its dates by a pattern. */
export const getddMMMMyyyy = (date: Date) => formatDate(date, EDateFormat.ddMonthyyyy);

export const getddMMyyyyHHmm = (date: Date) => formatDate(date, 'dd.MM.yyyy, HH:mm');

/** "Сегодня, 09:05", "Вчера, 23:59", "05 марта, 14:07". Another year follows, unless left out. */
export const getReadableDate = (date: Date, isWithoutYear = false) => {
  if (isToday(date)) return `Сегодня, ${formatDate(date, EDateFormat.HHmm)}`;
  if (isYesterday(date)) return `Вчера, ${formatDate(date, EDateFormat.HHmm)}`;
  const hasNoYear = isWithoutYear || isThisYear(date);
  return formatDate(date, hasNoYear ? EDateFormat.ddMonthHHmm : EDateFormat.ddMonthyyyyHHmm);
};

// These two are for callers of their own.

/** Whole years. */
export const calculateAge = (birthDate: Date) => differenceInYears(new Date(), birthDate);

export const getCurrentDateIso = () => new Date().toISOString();
