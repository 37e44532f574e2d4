import {addMonths} from 'date-fns/addMonths';
import {addWeeks} from 'date-fns/addWeeks';
import {addYears} from 'date-fns/addYears';
import {endOfISOWeek} from 'date-fns/endOfISOWeek';
import {endOfMonth} from 'date-fns/endOfMonth';
import {endOfYear} from 'date-fns/endOfYear';
import {startOfISOWeek} from 'date-fns/startOfISOWeek';
import {startOfMonth} from 'date-fns/startOfMonth';
import {startOfYear} from 'date-fns/startOfYear';

export type ChartPeriod = 'WEEK' | 'MONTH' | 'YEAR';

/** All by the phone's own calendar. Weeks begin on Monday. */
const calendar = {
  WEEK: {days: 7, add: addWeeks, start: startOfISOWeek, end: endOfISOWeek},
  MONTH: {days: 30, add: addMonths, start: startOfMonth, end: endOfMonth},
  YEAR: {days: 365, add: addYears, start: startOfYear, end: endOfYear},
};

const FIRST_DAY = Date.UTC(2020, 0, 1);
const DAY_MS = 24 * 60 * 60 * 1000;

/** How many periods there are back to the first day. There is always the present one, whatever the phone's clock says. */
export const getChartSlides = (period: ChartPeriod, now: Date) =>
  Math.max(1, Math.ceil((now.getTime() - FIRST_DAY) / DAY_MS / calendar[period].days));

/** The first and the last moment of the period that is so many before the present one. */
export const getSegment = (period: ChartPeriod, periodsAgo: number, now: Date) => {
  const {add, start, end} = calendar[period];
  const within = add(now, -periodsAgo);
  return {startDate: start(within).toISOString(), endDate: end(within).toISOString()};
};
