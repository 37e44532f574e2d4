export {Chart, type ChartProps} from './chart';
export {ChartBodyDots} from './chart-dots';
export type {ChartPeriod, ChartType, WeightChartPoint} from './data';
