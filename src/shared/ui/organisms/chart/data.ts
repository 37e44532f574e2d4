export type ChartType = 'WEIGHT' | 'BMI' | 'BODY';
export type ChartPeriod = 'WEEK' | 'MONTH' | 'YEAR';

/** The averages of one day, or of one month of a year. */
export type WeightChartPoint = {
  /** The slot in the period, from 0: Monday, the first of the month, January. */
  x: number;
  /** Grams. */
  weight: number;
  bmi: number;
  /** The body's composition, when the scale measured it. */
  bone?: number | null;
  fat?: number | null;
  muscle?: number | null;
  water?: number | null;
};

export type ChartData = {
  chartType: ChartType;
  chartPeriod: ChartPeriod;
  /** Any moment of the period. */
  chartDate: Date;
  /** In the order of their slots. */
  data: readonly WeightChartPoint[];
  /** Grams; 0 counts as none. */
  weightTarget?: number | null;
};
