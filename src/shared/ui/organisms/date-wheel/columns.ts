/*
 * Describes the wheels of a date or a time as data: the options of each, the index of the present
 * one, and how to pick another. The lists depend on the date and its bounds, so they are built
 * anew for each date. A pick doesn't look at the bounds itself; callers pass its result through
 * `within`.
 */
import {addYears} from 'date-fns/addYears';
import {getDaysInMonth} from 'date-fns/getDaysInMonth';
import {setDate} from 'date-fns/setDate';
import {setHours} from 'date-fns/setHours';
import {setMinutes} from 'date-fns/setMinutes';
import {setMonth} from 'date-fns/setMonth';
import {formatDate} from '@/shared/lib/dates';

export type DateMode = 'date' | 'time';
export type DateBounds = {minimumDate?: Date; maximumDate?: Date};

type Column = {
  name: string;
  options: string[];
  index: number;
  /** The date with this option in place of the column's present one. */
  pick: (date: Date, index: number) => Date;
};

/** The nearest date that the bounds allow. */
export const within = (date: Date, {minimumDate, maximumDate}: DateBounds) => {
  // A missing bound sets no limit, and a date equal to a bound is allowed.
  if (minimumDate && date < minimumDate) return minimumDate;
  return maximumDate && date > maximumDate ? maximumDate : date;
};

/** The wheels that show a date side by side. */
export const columnsOf: Record<DateMode, (date: Date, bounds: DateBounds) => Column[]> = {
  // These lists ignore the bounds and offer the whole day.
  time: date => [
    {name: 'Часы', options: numbers(0, 23), index: date.getHours(), pick: setHours},
    {name: 'Минуты', options: numbers(0, 59), index: date.getMinutes(), pick: setMinutes},
  ],
  date: (date, {minimumDate, maximumDate}) => {
    // The date should already be within the bounds: a year before `firstYear` would give a
    // negative index.
    const firstYear = minimumDate?.getFullYear() ?? 1900;
    const lastYear = maximumDate?.getFullYear() ?? 2100;
    return [
      {
        name: 'День',
        options: numbers(1, getDaysInMonth(date)),
        index: date.getDate() - 1,
        // Options start at day 1, indexes at 0.
        pick: (old, index) => setDate(old, index + 1),
      },
      {name: 'Месяц', options: months, index: date.getMonth(), pick: setMonth},
      {
        name: 'Год',
        options: numbers(firstYear, lastYear),
        index: date.getFullYear() - firstYear,
        // addYears turns 29 February into the 28th in a common year, where setting the year
        // directly would run on into March. From 2021, with a first year of 2020, index 3 adds 2
        // years.
        pick: (old, index) => addYears(old, firstYear + index - old.getFullYear()),
      },
    ];
  },
};

/**
 * Both ends are included; numbers(0, 23) gives 24 options, "00" to "23".
 */
const numbers = (from: number, to: number) =>
  Array.from({length: to - from + 1}, (_, index) => String(from + index).padStart(2, '0'));

const months = Array.from({length: 12}, (_, month) => formatDate(new Date(2000, month), 'LLLL'));
