import {SCHEDULE_LOOPS_RANGE} from './choices';

export const toMondayFirst = (loops: string) => loops.slice(1) + loops.slice(0, 1);

export const toSundayFirst = (days: string) => days.slice(-1) + days.slice(0, -1);

/** The days as people read them: "Будние дни", or "ПН, СР"; empty without any. */
export const mapLoopsToLocale = (loops: string) =>
  SCHEDULE_LOOPS_RANGE.find(({value}) => value === loops)?.title ??
  shortDays.filter((_, place) => (toMondayFirst(loops)[place] ?? '0') !== '0').join(', ');

const shortDays = ['ПН', 'ВТ', 'СР', 'ЧТ', 'ПТ', 'СБ', 'ВС'];
