export {Chart, type ChartProps} from './chart';
export {ChartBodyDots} from './chart-dots';
export type {ChartType, WeightChartPoint} from './data';
