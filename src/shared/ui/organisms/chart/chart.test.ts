/*
 * Checks the arithmetic behind the chart without rendering it: the range and labels of the axes,
 * the places of points, the colours of the index and the path of a line. Small builders fill in
 * the data a case doesn't care about. Several cases pass the result of one function to the next,
 * as the domain to the ticks, so a wrong domain can fail the tick cases too.
 */
import {getChartGradientColors} from './bmi-colours';
import {curve} from './curve';
import type {ChartData, WeightChartPoint} from './data';
import {layOutChart} from './layout';
import {getChartXAxis} from './x-axis';
import {getChartYDomain, getChartYTicks} from './y-axis';

/**
 * The given values are spread last, so a case overrides the weekly weight chart only where it
 * differs.
 */
const chart = (values: Partial<ChartData>): ChartData => ({
  chartType: 'WEIGHT',
  chartPeriod: 'WEEK',
  chartDate: new Date(2024, 1, 15),
  data: [],
  ...values,
});
/**
 * Weights are in grams and the place in the list becomes the slot, so the first one always has x
 * 0.
 */
const weights = (...list: number[]) => list.map((weight, x): WeightChartPoint => ({x, weight, bmi: 22}));
const indexes = (...list: number[]) => list.map((bmi, x): WeightChartPoint => ({x, weight: 70000, bmi}));

// Weights and the goal get 3 kg of room on either side: 70000 g alone gives 67 to 73. Indexes get
// none, and a goal of 0 must not pull the axis down to zero.
test.each<[string, Partial<ChartData>, [number, number]]>([
  ['nothing', {}, [0, 1]],
  ['a goal alone', {weightTarget: 70000}, [67, 73]],
  ['one weight, and 0 for no goal', {data: weights(72400), weightTarget: 0}, [69.4, 75.4]],
  ['weights', {data: weights(75000, 70000)}, [67, 78]],
  ['a weight and a goal far away', {data: weights(70000), weightTarget: 80000}, [67, 83]],
  ['body-mass indexes', {chartType: 'BMI', data: indexes(22.8, 22.3), weightTarget: 70000}, [22.3, 22.8]],
  ['compositions', {chartType: 'BODY', data: weights(70000)}, [0, 100]],
])('the axis takes in %s', (_what, values, domain) => {
  const [min, max] = getChartYDomain(chart(values));
  expect([min, max]).toEqual([expect.closeTo(domain[0]), expect.closeTo(domain[1])]);
});

test.each<[string, Partial<ChartData>, string[]]>([
  ['round weights', {data: weights(72400)}, ['70', '72', '74']],
  ['more of them over a wide range', {data: weights(75000, 70000)}, ['67.5', '70', '72.5', '75', '77.5']],
  ['shares of the body', {chartType: 'BODY'}, ['0%', '25%', '50%', '75%', '100%']],
  ['no text without weights', {}, ['', '', '']],
  ['no text for body-mass indexes', {chartType: 'BMI', data: indexes(22, 25)}, ['', '', '', '']],
])('the value axis shows %s', (_what, values, labels) => {
  const all = chart(values);
  expect(getChartYTicks(all, getChartYDomain(all)).map(({label}) => label)).toEqual(labels);
});

// Slots count from 0: February 2024 has 29 days and ends at 28, April has 30 and ends at 29.
test('a month is as long as the calendar says', () => {
  expect(getChartXAxis('MONTH', new Date(2024, 1, 15)).lastSlot).toBe(28);
  expect(getChartXAxis('MONTH', new Date(2024, 3, 1)).lastSlot).toBe(29);
});

// Equal values leave a range of zero, and dividing by it would give heights that are not finite; a
// single point and several must both be placed in the middle.
test.each([1, 3])('%p equal body-mass indexes lie at mid-height', count => {
  const data = indexes(...Array(count).fill(22.3));
  const {plot, series, rows} = layOutChart(chart({chartType: 'BMI', data}), 348, 261);
  const heights = series[0]?.points.map(({y}) => y);
  expect(heights).toEqual(Array(count).fill((plot.top + plot.bottom) / 2));
  expect(rows.every(({y}) => Number.isFinite(y))).toBe(true);
});

// The point with a null fat and the one without any composition drop out of every series. Slots 0
// and 6 remain, at the two edges of the week, and 100% water lies at the top.
test('a body composition shows only where it was measured whole', () => {
  const whole = {weight: 70000, bmi: 22, bone: 3, fat: 20, muscle: 33, water: 100};
  const data = [{...whole, x: 0}, {...whole, x: 3, fat: null}, ...weights(70000), {...whole, x: 6}];
  const {plot, series} = layOutChart(chart({chartType: 'BODY', data}), 348, 261);
  expect(series.map(({name}) => name)).toEqual(['bone', 'water', 'fat', 'muscle']);
  expect(series[1]?.points).toEqual([
    {x: plot.left, y: plot.top},
    {x: plot.right, y: plot.top},
  ]);
});

test('only a chart of weights shows the goal', () => {
  const goals = (['WEIGHT', 'BMI', 'BODY'] as const).map(
    chartType => layOutChart(chart({chartType, weightTarget: 70000}), 348, 261).goal,
  );
  expect(goals).toEqual([expect.any(Number), undefined, undefined]);
});

// Bounds are rounded down and held to 50 at most: 16.2 to 19.9 gives 16, 17, 18, 19, where 16
// borrows the colour of 17, and 55 to 60 shrinks to a single 50.
test.each([
  [22.3, 22.8, ['#80B92D']],
  [16.2, 19.9, ['#007AFF', '#007AFF', '#2B8FB9', '#56A473']],
  [31.5, 35, ['#E74B38', '#E40521', '#E40521', '#E40521', '#E40521']],
  [55, 60, ['#E40521']],
])('body-mass indexes from %p to %p are coloured %p', (min, max, colours) => {
  expect(getChartGradientColors({min, max})).toEqual(colours);
});

// On a straight line the control points must lie on it too. At the middle point they stand a sixth
// of the way between its neighbours to either side: 12 / 6 = 2, so 4 and 8 around 6.
test('a line bends only where its points do', () => {
  const [a, b, c] = [0, 6, 12].map(x => ({x, y: x})) as [{x: number; y: number}, never, never];
  expect(curve([a, b])).toBe('M 0,0 C 1,1 5,5 6,6');
  expect(curve([a, b, c])).toBe('M 0,0 C 1,1 4,4 6,6 C 8,8 11,11 12,12');
});
