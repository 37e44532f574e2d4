import type {AnthropometricsItem} from '@/shared/api';
import type {WeightChartPoint} from '@/shared/ui/organisms/chart';
import type {ChartPeriod} from './period';

type Segment = {startDate: string; endDate: string; period: ChartPeriod};

/** Where a moment stands in its period, by the phone's own calendar. */
const slotOf: Record<ChartPeriod, (date: Date) => number> = {
  WEEK: date => (date.getDay() + 6) % 7,
  MONTH: date => date.getDate() - 1,
  YEAR: date => date.getMonth(),
};

/** The first weighing that the cloud lists for each day, or each month of a year, in the order of time. */
export const extractChartData = (data: readonly AnthropometricsItem[], segment: Segment) => {
  const [start, end] = [Date.parse(segment.startDate), Date.parse(segment.endDate)];
  const slots: AnthropometricsItem[] = [];
  for (const item of data) {
    const date = new Date(item.date ?? Number.NaN);
    if (!(date.getTime() >= start && date.getTime() <= end)) continue;
    slots[slotOf[segment.period](date)] ??= item;
  }
  return slots.flatMap(toPoint);
};

const toPoint = (
  {averageWeight: weight, bmi, impedance}: AnthropometricsItem,
  x: number,
): WeightChartPoint[] => {
  if (weight === null || bmi === null) return [];
  const {
    boneMassGrams: bone,
    fatPercent: fat,
    muscleMassGrams: muscle,
    waterPercent: water,
  } = impedance ?? {};
  return [{x, weight, bmi, bone, fat, muscle, water}];
};
