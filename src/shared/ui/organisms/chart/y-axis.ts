import {toFixedNumber} from '@/shared/lib/numbers';
import type {ChartData} from './data';

type Values = Pick<ChartData, 'chartType' | 'data' | 'weightTarget'>;
export type Domain = readonly [min: number, max: number];

/** Kilograms left free below and above the weights. */
const MARGIN = 3;

/** From this spread on, in grams, the weights get more than three lines. */
const WIDE_SPREAD = 4000;

/** What the axis spans: kilograms, body-mass index or per cent. It always has a height. */
export const getChartYDomain = (values: Values): Domain => {
  if (values.chartType === 'BODY') return [0, 100];
  const range = getChartYRange(values);
  if (!range) return [0, 1];
  const [least, greatest] = range;
  if (values.chartType === 'WEIGHT') return [least / 1000 - MARGIN, greatest / 1000 + MARGIN];
  return least < greatest ? range : [least - 1, least + 1];
};

/** The least and the greatest value, in the unit of the data; a weight chart takes in its goal. */
const getChartYRange = ({chartType, data, weightTarget}: Values): Domain | undefined => {
  const goals = chartType === 'WEIGHT' && weightTarget ? [weightTarget] : [];
  const values = data.map(point => (chartType === 'BMI' ? point.bmi : point.weight)).concat(goals);
  return values.length ? [Math.min(...values), Math.max(...values)] : undefined;
};

/** The grid lines within the visible part of the axis. The body-mass index has a legend in place of labels. */
export const getChartYTicks = (values: Values, visible: Domain) => {
  if (values.chartType === 'BODY') return [0, 25, 50, 75, 100].map(value => ({value, label: `${value}%`}));
  const isLabelled = values.chartType === 'WEIGHT' && getChartYRange(values);
  return roundValues(visible, countLines(values)).map(value => ({
    value,
    label: isLabelled ? String(toFixedNumber(value, 1)) : '',
  }));
};

function countLines(values: Values) {
  if (values.chartType === 'BMI') return 4;
  const [least, greatest] = getChartYRange(values) ?? [0, 0];
  return values.data.length > 1 && greatest - least >= WIDE_SPREAD ? 5 : 3;
}

/** Steps that people count in, for a span between 1 and 10. */
const ROUND_STEPS = [0.2, 0.25, 0.3, 0.4, 0.5, 1, 1.5, 2, 2.5, 3, 4, 5];

/** Round values within the domain, as near to the wanted count as they come. */
function roundValues([min, max]: Domain, count: number) {
  const unit = 10 ** Math.floor(Math.log10(max - min));
  const multiples = (step: number) => {
    const first = Math.ceil(min / step);
    return Array.from({length: Math.floor(max / step) - first + 1}, (_, at) => (first + at) * step);
  };
  const isNearer = (one: number[], other: number[]) =>
    Math.abs(one.length - count) < Math.abs(other.length - count);
  return ROUND_STEPS.map(step => multiples(step * unit)).reduce((best, next) =>
    isNearer(next, best) ? next : best,
  );
}
