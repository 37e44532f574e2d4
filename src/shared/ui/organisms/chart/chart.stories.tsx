/*
 * Shows the chart with a sample week of weights and a goal below them, and lets the chart type be
 * switched.
 */
import {Dimensions} from 'react-native';
import {Chart, type ChartProps} from '.';

const width = Dimensions.get('window').width - 24;
/**
 * In grams, hence the division by 1000 below: 72400 at a height of 1.75 m gives 72.4 / 3.0625, an
 * index of about 23.6.
 */
const weights = [72400, 71900, 72100, 71200, 70800, 70900, 70100];

export default {
  title: 'ui/organisms/Chart',
  component: Chart,
  args: {
    chartType: 'WEIGHT',
    chartPeriod: 'WEEK',
    chartDate: new Date(2024, 2, 4),
    chartWidth: width,
    chartHeight: width * 0.75,
    weightTarget: 69000,
    data: weights.map((weight, x) => ({
      x,
      weight,
      bmi: weight / 1000 / 1.75 ** 2,
      bone: 3.2,
      fat: 21 - x / 2,
      muscle: 33 + x / 3,
      water: 56 + x / 2,
    })),
  },
  argTypes: {chartType: {control: 'select', options: ['BMI', 'BODY', 'WEIGHT']}},
};

export const ChartVariants = (args: ChartProps) => <Chart {...args} />;
