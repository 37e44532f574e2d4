/*
 * Draws one chart as an SVG, with a few plain views laid over it. The raw values pass once through
 * layOutChart, and the axes, the lines and the goal take their pixel positions from its result, so
 * the scale is decided in one place. The BMI line also gets the raw indexes; they match its points
 * one to one, because the layout drops no points from a BMI chart.
 */
import {memo} from 'react';
import {Line, Svg} from 'react-native-svg';
import {Box} from '@/shared/ui/atoms';
import {useTheme} from '@/shared/ui/theme';
import {ChartAxes} from './chart-axes';
import {ChartBMILine} from './chart-bmi-line';
import {ChartBMIDots} from './chart-dots';
import {ChartLine} from './chart-line';
import {ChartTargetLabel} from './chart-target-label';
import type {ChartData} from './data';
import {layOutChart} from './layout';

/**
 * The size covers the whole chart, axis labels included; the plot itself is smaller.
 */
export type ChartProps = ChartData & {chartWidth: number; chartHeight: number};

/** One period of the user's weights, body-mass indexes or body compositions. */
export const Chart = memo(({chartWidth, chartHeight, ...values}: ChartProps) => {
  const {additional, content} = useTheme().palette;
  // `goal` is undefined unless this is a weight chart with a non-zero target.
  const {plot, columns, rows, series, goal} = layOutChart(values, chartWidth, chartHeight);
  const {one, two, three, four, five} = additional.scales;
  // There is no entry for "bmi", since that series goes to ChartBMILine, which is given no colour.
  const colours = {weight: three, muscle: one, fat: two, water: four, bone: five};
  return (
    <Box width={chartWidth} height={chartHeight}>
      <Svg width={chartWidth} height={chartHeight}>
        <ChartAxes plot={plot} columns={columns} rows={rows} />
        {series.map(({name, points}) =>
          name === 'bmi' ? (
            <ChartBMILine key={name} points={points} values={values.data.map(({bmi}) => bmi)} />
          ) : (
            <ChartLine key={name} points={points} colour={colours[name]} />
          ),
        )}
        {goal !== undefined && (
          <Line
            x1={plot.left}
            x2={plot.right}
            y1={goal}
            y2={goal}
            stroke={content.accent}
            strokeLinecap="round"
            strokeDasharray="7, 6"
          />
        )}
      </Svg>
      {goal !== undefined && <ChartTargetLabel x={plot.left} y={goal} />}
      {values.chartType === 'BMI' && <ChartBMIDots />}
    </Box>
  );
});
