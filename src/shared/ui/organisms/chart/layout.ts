/*
 * Turns a chart's values into pixel positions for its axes, series and goal. The period gives the
 * horizontal scale and the values' domain the vertical one; toX and toY then place everything, so
 * lines, labels and goal agree with each other.
 */
import type {Point} from './curve';
import type {ChartData, WeightChartPoint} from './data';
import {getChartXAxis} from './x-axis';
import {type Domain, getChartYDomain, getChartYTicks} from './y-axis';

/** Room around the plot: the labels of both axes. */
const PADDING = {left: 12, top: 6, right: 36, bottom: 16};

/** Room between the outermost values and the plot's edges; shares of 100 % use all of it. */
const VALUE_PADDING = {WEIGHT: 16, BMI: 16, BODY: 0};

type SeriesName = 'weight' | 'bmi' | 'bone' | 'water' | 'fat' | 'muscle';

/** In the order of drawing. */
const seriesOf: Record<ChartData['chartType'], SeriesName[]> = {
  WEIGHT: ['weight'],
  BMI: ['bmi'],
  BODY: ['bone', 'water', 'fat', 'muscle'],
};

export type ChartLayout = ReturnType<typeof layOutChart>;

/** Where everything of a chart lies, in pixels. */
export const layOutChart = (values: ChartData, width: number, height: number) => {
  const {chartType, data, weightTarget} = values;
  const plot = {
    left: PADDING.left,
    top: PADDING.top,
    right: width - PADDING.right,
    bottom: height - PADDING.bottom,
  };
  // The divisor in toX is the last slot, so the first slot lies on the left edge and the last on
  // the right. In a week on a plot from 12 to 312, slot 3 of 6 lands on 162.
  const xAxis = getChartXAxis(values.chartPeriod, values.chartDate);
  const toX = (slot: number) => plot.left + ((plot.right - plot.left) * slot) / xAxis.lastSlot;

  const [min, max] = getChartYDomain(values);
  const room = VALUE_PADDING[chartType];
  // Units of the value per pixel. At height 200 the plot runs from 6 to 184, and two rooms of 16
  // leave 146 pixels; weights of 70 to 74 kg give the domain 67 to 77, so a pixel is about 0.07
  // kg.
  const perPixel = (max - min) / (plot.bottom - plot.top - 2 * room);
  const toY = (value: number) => plot.bottom - room - (value - min) / perPixel;
  // The domain widened by the room, so that grid lines may also lie in the padding: about 65.9 to
  // 78.1 in that example.
  const visible: Domain = [min - room * perPixel, max + room * perPixel];

  // A day that lacks one part is left out of all four lines, which keeps them the same length.
  const points = chartType === 'BODY' ? data.filter(hasComposition) : data;
  return {
    plot,
    columns: xAxis.ticks.map(({slot, label}) => ({x: toX(slot), label})),
    rows: getChartYTicks(values, visible).map(({value, label}) => ({y: toY(value), label})),
    series: seriesOf[chartType].map(name => ({
      name,
      points: points.map((point): Point => ({x: toX(point.x), y: toY(plotted(point, name))})),
    })),
    goal: chartType === 'WEIGHT' && weightTarget ? toY(weightTarget / 1000) : undefined,
  };
};

/**
 * Null and undefined both fail, while a measured 0 passes.
 */
function hasComposition({bone, fat, muscle, water}: WeightChartPoint) {
  return [bone, fat, muscle, water].every(part => typeof part === 'number');
}

// Weights are drawn as whole kilograms.
function plotted(point: WeightChartPoint, name: SeriesName) {
  // The cast holds because body points went through hasComposition first and `bmi` is required.
  return name === 'weight' ? Math.round(point.weight / 1000) : (point[name] as number);
}
