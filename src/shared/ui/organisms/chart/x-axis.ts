import {getDaysInMonth} from 'date-fns/getDaysInMonth';
import type {ChartPeriod} from './data';

type Tick = {slot: number; label: string};

const inEachSlot = (label: string, slot: number): Tick => ({slot, label});

const ticks: Record<ChartPeriod, Tick[]> = {
  WEEK: ['Пн', 'Вт', 'Ср', 'Чт', 'Пт', 'Сб', 'Вс'].map(inEachSlot),
  MONTH: [1, 7, 14, 21, 28].map(day => ({slot: day - 1, label: String(day)})),
  YEAR: [...'ЯФМАМИИАСОНД'].map(inEachSlot),
};

/** The last slot of the period, counted from 0, and the slots that carry a label. */
export const getChartXAxis = (period: ChartPeriod, date: Date) => ({
  lastSlot: period === 'MONTH' ? getDaysInMonth(date) - 1 : ticks[period].length - 1,
  ticks: ticks[period],
});
