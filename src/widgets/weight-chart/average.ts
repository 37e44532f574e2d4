/*
 * Sums up a period's items in the one line that stands above the chart. The mean BMI is put into
 * words, while every other chart type gets the mean weight in kilograms.
 */
import type {AnthropometricsItem} from '@/shared/api';
import {convert} from '@/shared/lib/antropometric-utils';
import type {ChartType} from '@/shared/ui/organisms/chart';

/** What a period comes to in one word. The body's composition has none. */
export const getChartAverage = (data: readonly AnthropometricsItem[], type: ChartType) => {
  // Without this, an empty period would divide zero by zero and read NaN.
  if (!data.length) return 'Нет данных';
  const mean = (name: 'averageWeight' | 'bmi') =>
    data.reduce((sum, item) => sum + (item[name] ?? 0), 0) / data.length;
  return type === 'BMI'
    ? getAverageBmi(mean('bmi'))
    : `${convert.gramsToKilograms(mean('averageWeight'))} кг`;
};

const getAverageBmi = (bmi: number) => {
  // A limit belongs to the band above it: 18.5 is already normal.
  if (bmi < 18.5) return 'Недостаток веса';
  if (bmi < 24.9) return 'Нормальный вес';
  return bmi < 29.9 ? 'Избыточный вес' : 'Критичный вес';
};
